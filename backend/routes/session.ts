import { fields, optionalText, text } from "../core/check.ts";
import { badRequest } from "../core/http.ts";
import type { Route } from "../core/router.ts";
import { closeSession, openSession } from "../core/sessions.ts";
import { checkPin } from "../core/signIn.ts";
import { setClock, streakOf } from "../learner/days.ts";
import { purse } from "../rewards/points.ts";

/** Sign-in and the app's configuration. */
export const sessionRoutes: Route[] = [
  {
    method: "GET",
    path: "/config",
    open: true,
    answer: () => ({
      // Whoever runs this can switch a screen off by its id: { league: false }.
      features: {},
      config: { honing: { levels: 5 } },
    }),
  },
  {
    method: "POST",
    path: "/auth/kid/login",
    open: true,
    answer: (call) => {
      const { store, region, now } = call;
      const given = fields(call.body);
      if (!given.kidId || !given.pin) throw badRequest("Type your ID and your PIN first.");
      const child = checkPin(call, {
        kidId: text(given, "kidId", 40),
        pin: text(given, "pin", 40),
        device: optionalText(given, "device", 100),
      });
      const timeZone = optionalText(given, "timeZone", 60);
      if (timeZone) setClock(child, timeZone, now);
      return {
        region,
        token: openSession(store, region, child, now),
        kid: {
          id: child.id,
          name: child.name,
          yearGroup: child.yearGroup,
          points: purse(child).points,
          streak: streakOf(child, now),
        },
      };
    },
  },
  {
    method: "POST",
    path: "/auth/kid/logout",
    // Whoever asks again, after a reply that was lost, has no session any more.
    open: true,
    repeatable: true,
    answer: ({ store, region, headers }) => closeSession(store, region, headers.authorization),
  },
];
