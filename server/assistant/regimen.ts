import { ELEMENT_REGIMENS } from '@/store/report/content/regimens/elementRegimens';
import type { NineType } from '@/almanac/nineTypes';
import { CARE } from '../inquiry/care';
import type { CareKind } from '../topics/topic';

/** What somebody of a constitution does well to do, all year round. */
export function regimenOf(constitution: NineType): Record<CareKind, readonly string[]> {
  const { yi, ji, recipes, living, acupoint, exercise, element } = CARE[constitution];
  const { emotion, sixWord } = ELEMENT_REGIMENS[element];
  return {
    diet: [`多一点：${yi.join('、')}`, `少一点：${ji.join('、')}`, `常备两样：${recipes.join('；')}`],
    lifestyle: living.map(named),
    emotion: emotion.practice.slice(0, 2).map(named),
    acupoint: acupoint.map(({ name, effect, duration }) => `按${name}：${duration}，${effect}`),
    exercise: exercise.map(named),
    breath: [
      `六字诀的“${sixWord.word}”：${sixWord.mouth}每天 6 次`,
      '腹式呼吸：一手放在肚脐上，吸气数 4，呼气数 6，做 10 次',
    ],
  };
}

/** What comes before the first pause names it. */
const named = (text: string) => text.replace(/^([^，：]{2,12})，/, '$1：');
