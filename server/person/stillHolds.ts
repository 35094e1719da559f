import { isExpecting } from '@/hearing/expecting/isExpecting';

const DAY_MS = 86_400_000;
const PREGNANCY_DAYS = 280;
const PASSING_DAYS = 30;
const PASSES =
  /经期|来月经|发[烧热]|感冒|拉肚子|腹泻|便溏|大便稀|便秘|头晕|扭伤|崴|伤口|骨折|急性|刚做|术后|手术后|哺乳|喂奶|月子/;

/** Whether what somebody once told of their health may still be so. */
export function stillHolds(told: string, { at, now }: { at: string; now: Date }): boolean {
  const days = (now.getTime() - Date.parse(at)) / DAY_MS;
  if (isExpecting(told)) return days < PREGNANCY_DAYS;
  return !PASSES.test(told) || days < PASSING_DAYS;
}
