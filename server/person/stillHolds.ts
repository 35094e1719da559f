import { isExpecting } from '@/hearing/expecting/isExpecting';

const DAY_MS = 86_400_000;
const PREGNANCY_DAYS = 280;

const PASSES_SOON = /经期|来月经|发[烧热]|感冒|拉肚子|腹泻|便溏|大便稀|便秘|头晕|扭伤|崴|伤口|急性/;

/** For how many days what passes by itself may last, the longest first. */
const PASSES: readonly (readonly [RegExp, days: number])[] = [
  [/哺乳|喂奶|母乳|月子|生了|生完|产后/, 400],
  [/刚做|术后|手术后|骨折|石膏/, 90],
  [/^(?!.*(?:慢性|反复|长期|一直|每天|天天|常年)).*(?:(?<!结核性?)肺炎|支气管炎|膀胱炎|尿路感染|中耳炎)/, 90],
  [
    /^(?!.*(?:过敏|长期|一直|每天|天天|常年)).*(?:头孢|硝唑|抗生素|消炎药|布洛芬|止[疼痛]药|退[烧热]药|感冒药)/,
    30,
  ],
  [PASSES_SOON, 30],
];

/** Whether what somebody once told of their health may still be so. */
export function stillHolds(told: string, { at, now }: { at: string; now: Date }): boolean {
  const days = (now.getTime() - Date.parse(at)) / DAY_MS;
  if (isExpecting(told)) return days < PREGNANCY_DAYS;
  const [, most = Infinity] = PASSES.find(([words]) => words.test(told)) ?? [];
  return days < most;
}

/** Whether it may be over before anybody says so. */
export const mayBeOver = (told: string): boolean =>
  !isExpecting(told) && PASSES.find(([words]) => words.test(told))?.[0] === PASSES_SOON;
