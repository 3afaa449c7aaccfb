import type { DeckCard } from "./types.ts";

/** Amounts stand without a currency, so that they are right in every country. */
export const MONEY_DECK: DeckCard[] = [
  {
    type: "info",
    band: "ks1",
    title: "Coins and notes",
    body: "Money comes as coins and as notes. What each one is worth is written on it. Don't go by the size: a small coin can be worth more than a big one.",
  },
  {
    type: "info",
    band: "ks1",
    title: "Saving up",
    body: "Saving means keeping some money for later. Put a little into a jar each week. One day there is enough in it for something that you really want.",
  },
  {
    type: "q",
    band: "ks1",
    prompt: "How do you find out what a coin is worth?",
    options: ["See how big it is", "Feel how heavy it is", "Look how shiny it is"],
    answer: "Read what is written on it",
    why: "A small coin can be worth more than a big one. The words and numbers on it tell you.",
  },
  {
    type: "q",
    band: "ks1",
    prompt:
      "An apple costs 7. You have three coins: a 5, a 2 and a 1. Which coins pay for it exactly?",
    options: ["The 5 and the 1", "The 2 and the 1", "All three coins"],
    answer: "The 5 and the 2",
    why: "5 and 2 make 7. That is just the price, so you need no change.",
  },
  {
    type: "q",
    band: "ks1",
    prompt: "Sam has one coin worth 10. Mia has four coins worth 2 each. Who has more money?",
    options: ["Mia", "Both have the same", "It depends on the shop"],
    answer: "Sam",
    why: "Four coins worth 2 make 8, and 8 is less than 10. More coins are not always more money.",
  },
  {
    type: "q",
    band: "ks1",
    prompt: "You want a toy that costs 6. You save 2 each week. How long does it take?",
    options: ["2 weeks", "4 weeks", "6 weeks"],
    answer: "3 weeks",
    why: "2 and 2 and 2 make 6, so you need three weeks.",
  },
  {
    type: "q",
    band: "ks1",
    prompt: "A pencil costs 4. You pay with coins that make 4. What change do you get?",
    options: ["1", "4", "8"],
    answer: "None",
    why: "You paid exactly the price, so there is nothing to give back.",
  },
  {
    type: "info",
    band: "ks2l",
    title: "Needs and wants",
    body: "A need is something you can't do well without, such as food, a warm home or medicine. A want is something that is nice to have. Needs come first; then you choose among your wants.",
  },
  {
    type: "info",
    band: "ks2l",
    title: "Give your saving a name",
    body: "Write down what you are saving for and what it costs. Each time you add some money, mark how far you have come. It is easier to keep going when you can see the end.",
  },
  {
    type: "q",
    band: "ks2l",
    prompt: "Which of these is a need and not a want?",
    options: ["A second ball", "The newest game", "Stickers for your album"],
    answer: "Shoes that fit",
    why: "Your feet have to be dry and warm every day. The other things are nice, but you can do without them.",
  },
  {
    type: "q",
    band: "ks2l",
    prompt: "A book costs 3.50. You pay with 5.00. How much change should you get?",
    options: ["2.50", "1.00", "8.50"],
    answer: "1.50",
    why: "From 3.50 to 4.00 is 0.50, and from 4.00 to 5.00 is 1.00. Together that makes 1.50.",
  },
  {
    type: "q",
    band: "ks2l",
    prompt:
      "You are saving for skates. Today you see a cheap toy that you quite like. Which question helps you most to decide?",
    options: [
      "Does it cost less than the skates?",
      "Has anyone in my class got one already?",
      "Will the shop sell all of them by tomorrow?",
    ],
    answer: "How much longer would I wait for the skates?",
    why: "Money can be spent only once. What you pay for the toy is missing for the skates, and only you know which you want more.",
  },
  {
    type: "q",
    band: "ks2l",
    prompt: "Where is your money safest on a school trip?",
    options: [
      "In your hand all day",
      "In the bag that you leave on the bus",
      "In the coat that you hang up at the door",
    ],
    answer: "In a pocket with a zip",
    why: "Keep it on you and closed up. What lies around or is left behind can get lost, even when nobody is bad.",
  },
  {
    type: "q",
    band: "ks2l",
    prompt: "Who should know where you keep your savings?",
    options: ["Your whole class", "Anyone who asks you nicely", "Friends who promise not to tell"],
    answer: "An adult at home",
    why: "Tell a grown-up you trust, so that somebody can help if the money goes missing. The more people know, the less safe it is.",
  },
  {
    type: "info",
    band: "ks2u",
    title: "A budget is a plan",
    body: "A budget says what money comes in and where it will go: so much to spend, so much to save, so much to give. You make it before you spend anything, so that you are the one who decides.",
  },
  {
    type: "info",
    band: "ks2u",
    title: "What a bank account is for",
    body: "A bank keeps your money safe and writes down every payment, so you always know what you have. You can pay in, take out and pay others. On savings the bank may pay you a little extra, called interest.",
  },
  {
    type: "q",
    band: "ks2u",
    prompt:
      "You get 10 a month. Your budget says 4 to save and 1 to give. How much is left to spend?",
    options: ["6", "9", "15"],
    answer: "5",
    why: "4 and 1 make 5, and 10 take away 5 leaves 5. A budget has to add up to what you really get.",
  },
  {
    type: "q",
    band: "ks2u",
    prompt: "What is interest on your savings?",
    options: [
      "A fee that you pay for the account",
      "Money that you have to pay back later",
      "A prize for whoever saves the most that year",
    ],
    answer: "Extra money that the bank pays you",
    why: "The bank uses your money while you leave it there, and pays you a little for that.",
  },
  {
    type: "q",
    band: "ks2u",
    prompt:
      "You put 100 into an account that pays 3% interest a year. How much is there after one year?",
    options: ["100.03", "130", "97"],
    answer: "103",
    why: "3% of 100 is 3. The bank adds it to what you paid in.",
  },
  {
    type: "q",
    band: "ks2u",
    prompt: "Nuts come in two packs: 200 g for 1.00 and 500 g for 3.00. Which is better value?",
    options: ["The 500 g pack", "They are just the same", "You would have to taste them first"],
    answer: "The 200 g pack",
    why: "100 g cost 0.50 in the small pack and 0.60 in the big one. Big packs are often cheaper, but not always: compare the price for the same amount.",
  },
  {
    type: "q",
    band: "ks2u",
    prompt:
      "Somebody at the door collects money for a charity you have never heard of. What is a wise first step?",
    options: [
      "Give a little, so that they will go",
      "Ask how much the people next door gave",
      "Promise to give twice as much next month",
    ],
    answer: "Find out whether the charity is real",
    why: "Giving is a fine thing, and a real charity is glad when you check. Let an adult look it up, then give if you like.",
  },
  {
    type: "scenario",
    band: "ks2u",
    title: "Pocket money day",
    steps: [
      {
        text: "You get 6 in pocket money. You are saving for a football that costs 20, and you already have 14. In the same shop there are trading cards for 5, and all your friends collect them.",
        choices: [
          {
            label: "Put it all towards the football",
            to: 2,
          },
          {
            label: "Buy the cards",
            to: 1,
          },
          {
            label: "Spend 1 and save 5",
            to: 3,
          },
        ],
      },
      {
        text: "The cards are fun for an afternoon. On Saturday everybody plays football, and yours is still in the shop.",
        choices: [
          {
            label: "Count what is left",
            outcome:
              "You have 15, so the football has moved a week away. It is your money, and you may choose the cards. Next time, wait a day before you buy. If you still want the thing then, it is a real choice.",
          },
        ],
      },
      {
        text: "You have 20 now. You look at the cards once more, and it stings a little.",
        choices: [
          {
            label: "Buy the football",
            outcome:
              "The football is yours, and you know now that you can wait for something. That is worth more than the cards.",
            good: true,
          },
        ],
      },
      {
        text: "You buy a single card for 1. You have 19, so the football has to wait for one more week.",
        choices: [
          {
            label: "Wait for that week",
            outcome:
              "A little fun now and the football next week. A plan that you can keep is better than a strict one that you give up.",
            good: true,
          },
        ],
      },
    ],
  },
  {
    type: "info",
    band: "ks3",
    title: "Saving and owing",
    body: "When you save, interest works for you: the money grows. When you borrow, it works against you: you pay back more than you got. That is why it usually makes sense to pay off an expensive debt before you save much.",
  },
  {
    type: "info",
    band: "ks3",
    title: "How to read a payslip",
    body: "Gross pay is what you earned. Net pay is what reaches your account. In the UK, most of the difference is income tax and National Insurance. They help to pay for things that everyone shares, such as hospitals, schools and pensions.",
  },
  {
    type: "q",
    band: "ks3",
    prompt:
      "A payslip shows gross pay of 1,500 and deductions of 250. How much reaches the account?",
    options: ["1,500", "1,750", "250"],
    answer: "1,250",
    why: "Net pay is gross pay less the deductions: 1,500 less 250.",
  },
  {
    type: "q",
    band: "ks3",
    prompt: "Taxes are taken off your pay before it reaches you. What do they help to pay for?",
    options: [
      "Insurance for your phone",
      "A savings account in your name",
      "Repairs to the home you live in",
    ],
    answer: "Schools, roads and the police",
    why: "Everybody uses them, so everybody who earns enough pays a part. In the UK, National Insurance is taken off as well: the years in which you pay it decide how much State Pension you get later.",
  },
  {
    type: "q",
    band: "ks3",
    prompt: "You borrow 100 and pay back 10 a month for 12 months. What did the loan cost you?",
    options: ["10", "100", "120"],
    answer: "20",
    why: "You pay back 12 times 10, which is 120. You got 100, so borrowing cost you 20.",
  },
  {
    type: "q",
    band: "ks3",
    prompt:
      "A text says that your bank will close your account tonight unless you tap a link. What do you do?",
    options: [
      "Tap the link, but type nothing in",
      "Reply and ask whether it is really the bank",
      "Wait until tomorrow and see if it was true",
    ],
    answer: "Call the bank on a number you already have",
    why: "Fear and hurry are the trick. A link or a number in the message leads to whoever sent it. Show it to an adult at home as well.",
  },
  {
    type: "q",
    band: "ks3",
    prompt:
      'Somebody calls and says, "I\'m from your bank." Which of these would a real bank never ask you for?',
    options: ["Your name", "Your address", "Your date of birth"],
    answer: "Your PIN",
    why: "Nobody at a bank needs your PIN or your full password. Whoever asks for them is after your money: hang up and tell an adult.",
  },
  {
    type: "q",
    band: "ks3",
    prompt:
      "You order from an online shop that is new to you. How should you pay, so that you can best get your money back if nothing comes?",
    options: ["By bank transfer", "With gift cards", "With cash in an envelope"],
    answer: "By card",
    why: "When you pay by card, the bank can often claim the money back. The other ways are hard or impossible to undo, which is why cheats like them.",
  },
  {
    type: "scenario",
    band: "ks3",
    title: "You have won!",
    steps: [
      {
        text: 'A message says: "Congratulations! You have won a new phone. Claim it within ten minutes. We only need your address, and a card number for the delivery."',
        choices: [
          {
            label: "Look for the real company first",
            to: 3,
          },
          {
            label: "Close it and show an adult",
            to: 2,
          },
          {
            label: "Fill it in before time runs out",
            to: 1,
          },
        ],
      },
      {
        text: "You use the card that is saved on the family computer. No phone comes. Two days later there is a payment that nobody at home has made.",
        choices: [
          {
            label: "Tell an adult about it",
            outcome:
              "The bank stops the card. Telling was right, and it is never too late for it. The sign to look for: you can't win a draw that you never entered, and a real prize costs nothing. Adults fall for this too, so nobody needs to be ashamed.",
          },
        ],
      },
      {
        text: 'Your aunt reads it with you. "Did you enter a draw?" she asks. You did not.',
        choices: [
          {
            label: "Delete the message",
            outcome:
              "Well done. A second pair of eyes spots most tricks, and ten minutes is a hurry that somebody made up so that you would not ask.",
            good: true,
          },
        ],
      },
      {
        text: "You type the company's name into a search yourself, and don't use the link. Its own page warns of false prize messages.",
        choices: [
          {
            label: "Report it and tell your family",
            outcome:
              "You checked in a place that the sender can't control. That works for banks, parcels and prizes alike.",
            good: true,
          },
        ],
      },
    ],
  },
  {
    type: "info",
    band: "ks4",
    title: "Interest on interest",
    body: "With compound interest you also earn interest on the interest. 1,000 at 5% a year becomes 1,050 after one year and about 1,629 after ten. The early years look dull; time does the work. Debts grow in the same way.",
  },
  {
    type: "info",
    band: "ks4",
    title: "Risk and return",
    body: "What may grow faster can also fall further. Money that you need soon belongs somewhere safe. Money that you can leave alone for many years can sit out the bad ones. Whoever promises a high return without risk is not telling the truth.",
  },
  {
    type: "q",
    band: "ks4",
    prompt: "200 grows by 10% a year with compound interest. What is it worth after two years?",
    options: ["240", "220", "400"],
    answer: "242",
    why: "After one year it is 220. In the second year you get 10% of 220, which is 22, and not just 20.",
  },
  {
    type: "q",
    band: "ks4",
    prompt: "A credit card charges 24% interest a year. Who usually pays none of it?",
    options: [
      "Those who pay the smallest amount that is asked",
      "Those who stay below the limit of their card",
      "Those who use the card for small things only",
    ],
    answer: "Those who pay the whole bill on time",
    why: "If you pay everything off by the date on the bill, shopping by card usually costs no interest. Paying only the smallest amount lets the debt go on for years.",
  },
  {
    type: "q",
    band: "ks4",
    prompt: "What is special about a tax-free savings account?",
    options: [
      "You can pay in as much as you like",
      "It always earns more than other savings",
      "The bank doubles whatever you pay in",
    ],
    answer: "You keep all of the interest",
    why: "With other savings, part of the interest may go in tax. In the UK, such an account is called an ISA. There is a limit on what you may pay in each year, and the rates differ, so it pays to compare.",
  },
  {
    type: "q",
    band: "ks4",
    prompt: "You want to borrow money for your studies. What must you know before you sign?",
    options: [
      "Whether your friends have a loan as well",
      "How soon you could spend the money",
      "How many people the lender employs",
    ],
    answer: "When and how you have to pay it back",
    why: "This differs from country to country. In the UK, you pay back a part of what you earn above a set amount. Elsewhere the payments often begin some months after the course, whatever you earn.",
  },
  {
    type: "q",
    band: "ks4",
    prompt: "What is an advantage of renting a home over buying it with a mortgage?",
    options: [
      "The rent can never go up",
      "In the end the home is yours",
      "You may change it as you like",
    ],
    answer: "It is easier to move away",
    why: "Renting leaves you free to move, and the owner sees to most repairs. With a mortgage you pay for a home that is yours in the end, but you are tied to the loan.",
  },
  {
    type: "q",
    band: "ks4",
    prompt: "Why does it help to start paying into a pension in your twenties?",
    options: [
      "Young people pay much less tax",
      "You can take it all out at thirty",
      "Later on nobody will let you join",
    ],
    answer: "The money then has decades in which to grow",
    why: "Compound interest needs time. In many jobs the employer pays something in as well, and you would miss that too.",
  },
  {
    type: "q",
    band: "ks4",
    prompt: "What is insurance for?",
    options: [
      "To get back more than you have paid in",
      "To save up for things you are going to buy",
      "To make sure that nothing bad can happen",
    ],
    answer: "To cover a loss that you could not pay for yourself",
    why: "Many people pay a little, so that whoever is hit by a fire or an accident is not ruined. Most people get back less than they pay, and that is fine.",
  },
  {
    type: "q",
    band: "ks4",
    prompt: "Your first pay arrives. What goes into your monthly budget first?",
    options: [
      "A treat, because you have earned it",
      "What your friends spend in a month",
      "Whatever you have bought already",
    ],
    answer: "Costs that you can't skip, such as rent and food",
    why: "First comes what you must pay, then a set amount to save, and what remains is yours to enjoy without a bad feeling.",
  },
];
