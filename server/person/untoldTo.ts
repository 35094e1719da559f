import { fieldsOf, textOf } from '@/core/requests/replyFields';
import { unfitFor } from '@/hearing/unfit/unfitFor';
import type { Matter } from '@/hearing/unfit/untold';
import { healthChecksOf } from '../archive/healthChecks';
import { toldBy } from '../archive/told';
import type { OwnRecords } from '../core/records';

const IS_WELL =
  /没有?(?:什么|任何|慢性|基础|大|老)*(?:疾?病|毛病|不舒服)(?!假|房|例)|身体(?:一直|都|很|挺)*(?:健康|没问题)/;
const HAS_NO_ALLERGY = /(?:[不没无]|没有)(?:什么|任何|食物)*(?:过敏|忌口)|什么都(?:能|可以)?吃/;

/** What the app asks for in the archive and nobody has answered there or at a store's mirror, nor says now. */
export function untoldTo(own: OwnRecords, said: readonly string[] = []): Matter[] {
  const { hasAllergy, hasDisease, hasMedication } = fieldsOf(toldBy(own, 'past').read());
  const { allergyBrief } = fieldsOf(toldBy(own, 'emergency_card').read());
  const { avoid } = fieldsOf(toldBy(own, 'diet').read());
  const isAnswered = (...answers: unknown[]) => answers.some((answer) => typeof answer === 'boolean');
  const words = said.join('；');
  const { bans } = unfitFor({ words: said });
  const isFood = ({ ground }: { ground: string }) => ground.startsWith('忌');
  const isTold: Partial<Record<Matter, boolean>> = {
    过敏和忌口:
      isAnswered(hasAllergy) ||
      !!textOf(allergyBrief) ||
      !!textOf(avoid) ||
      bans.some(isFood) ||
      HAS_NO_ALLERGY.test(words),
    病和用药:
      isAnswered(hasDisease, hasMedication) || bans.some((ban) => !isFood(ban)) || IS_WELL.test(words),
  };
  const visits = healthChecksOf(own)
    .list()
    .filter(({ isOfOther }) => isOfOther === false);
  const isToldToStore = (matter: Matter) => visits.some(({ untold }) => untold && !untold.includes(matter));
  return (Object.keys(isTold) as Matter[]).filter((matter) => !isTold[matter] && !isToldToStore(matter));
}
