import { isExpecting } from '@/hearing/expecting/isExpecting';

const DAY_MS = 86_400_000;
const PREGNANCY_DAYS = 280;

/** For how many days what passes by itself may last, the longest first. */
const PASSES: readonly (readonly [RegExp, days: number])[] = [
  [/哺乳|喂奶|母乳|月子|生了|生完|产后/, 400],
  [/刚做|术后|手术后|骨折|石膏/, 90],
  [/经期|来月经|发[烧热]|感冒|拉肚子|腹泻|便溏|大便稀|便秘|头晕|扭伤|崴|伤口|急性/, 30],
];

/** Whether what somebody once told of their health may still be so. */
export function stillHolds(told: string, { at, now }: { at: string; now: Date }): boolean {
  const days = (now.getTime() - Date.parse(at)) / DAY_MS;
  if (isExpecting(told)) return days < PREGNANCY_DAYS;
  const [, most = Infinity] = PASSES.find(([words]) => words.test(told)) ?? [];
  return days < most;
}
