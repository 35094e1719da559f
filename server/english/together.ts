import type { Harm, Verdict } from '../medicines/together';
import type { OwnEnglish } from '../languages/ownTexts';

/** Whether two things that somebody names go together, for readers abroad. */
export const GO_TOGETHER: Readonly<Record<Verdict | 'unknown', string>> = {
  never:
    'Never these two together: it can kill. If both have been taken, call an ambulance now ({ambulance}).',
  ask: 'Not these two together on your own: first ask a doctor or pharmacist who knows of both. Keep taking what a doctor has prescribed.',
  avoid: 'Leave the food or drink out while you take this medicine.',
  apart: 'Yes, but with at least {hours} hours between them.',
  counted:
    'Both hold the same ingredient: add it up, and stay below the amount that the leaflet allows for a day.',
  steady: 'Yes, but about the same amount every day.',
  fine: 'Yes, these two go together in usual amounts.',
  unknown:
    'I know of nothing that is written about these two. Show a pharmacist both packages before you take them together.',
};

export const HOLDS_OF_SOME =
  'This holds for some medicines of that kind: a pharmacist can tell whether yours is one.';

const UPSETS_HEART = 'Together they can upset blood pressure or heartbeat.';
const UPSETS_SUGAR = 'Together they can upset blood sugar.';
const MAKES_SLEEPY = 'Together they make you very sleepy and can slow your breathing.';

/** What can happen otherwise. */
export const OTHERWISE: Readonly<Record<Harm, string>> = {
  bleeding: 'Together they make it easier to bleed.',
  stomachBleeds: 'Together they make it easier to bleed.',
  pressureFalls: 'Together they can make blood pressure fall too low.',
  pressureRises: UPSETS_HEART,
  heartbeat: UPSETS_HEART,
  potassiumRises: UPSETS_HEART,
  potassiumFalls: UPSETS_HEART,
  serotonin: 'Together they can cause fever, trembling and confusion.',
  breath: MAKES_SLEEPY,
  drowsy: MAKES_SLEEPY,
  sugarFalls: UPSETS_SUGAR,
  sugarRises: UPSETS_SUGAR,
  seizure: 'Together they can cause a seizure.',
  kidneys: 'Together they can harm the kidneys.',
  liver: 'Together they can harm the liver.',
  marrow: 'Together they can harm the blood cells.',
  muscles: 'Together they can harm the muscles.',
  flush: 'Together they can cause a red face, vomiting and a racing heart.',
  poison: 'One of them can become too strong through the other.',
  weaker: 'One of them works less through the other.',
  blocked: 'The body takes up less of one when the other is there.',
  twice: 'Both do the same, and together it is too much.',
};

export const TOGETHER_IN_ENGLISH: OwnEnglish = Object.fromEntries(
  [...Object.values(GO_TOGETHER), HOLDS_OF_SOME, ...Object.values(OTHERWISE)].map((text) => [text, text]),
);
