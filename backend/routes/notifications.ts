import type { Route } from "../router.ts";
import { type Child, childRecords } from "../store.ts";

interface Notification {
  id: string;
  message: string;
  created_at: string;
  read: boolean;
}

const notificationsOf = childRecords("notifications", (): Notification[] => []);

const DAY_MS = 24 * 3600 * 1000;

/** What a child who has just joined finds, the newest first. */
function welcome({ name }: Child, now: number): Notification[] {
  const messages = [
    "Save up for a treat! You can see what your Glowbits buy in Rewards. 🎁",
    "Looking for something? Press 🔍 at the top to find any topic, test or game.",
    `Welcome to Glowbits, ${name}! Everything you learn here earns you Glowbits. ⭐`,
  ];
  return messages.map((message, daysAgo) => ({
    id: `welcome-${messages.length - daysAgo}`,
    message,
    created_at: new Date(now - daysAgo * DAY_MS).toISOString(),
    read: daysAgo === 2,
  }));
}

/** Notifications. */
export const notificationsRoutes: Route[] = [
  {
    method: "GET",
    path: "/notifications",
    answer: ({ child, now }) => {
      const notifications = notificationsOf(child);
      if (notifications.length === 0) notifications.push(...welcome(child, now));
      return { notifications, unread: notifications.filter(({ read }) => !read).length };
    },
  },
  {
    method: "POST",
    path: "/notifications/read-all",
    answer: ({ child }) => {
      for (const notification of notificationsOf(child)) notification.read = true;
    },
  },
];
