import { CONSTITUTIONS_25 } from '@/almanac/constitutions25';
import { CONTROLS, FIVE_ELEMENTS, GENERATES, isElement, type FiveElement } from '@/almanac/fiveElements';
import { tpl, type Translate } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';
import { TEMPERAMENT_PROFILES } from '@/reckoning/content/temperamentProfiles';
import type { LifeIndexReport, LifeIndexShichen } from '@/reckoning/life-index/lifeIndexReport';

type Constitution = LifeIndexReport['constitution'];

export const ELEMENT_NATURES: Record<FiveElement, { tone: string; yinYang: string }> = zh({
  木: { tone: '上角', yinYang: '属阳' },
  火: { tone: '上徵', yinYang: '属阳' },
  土: { tone: '上宫', yinYang: '属至阴' },
  金: { tone: '上商', yinYang: '属阴' },
  水: { tone: '上羽', yinYang: '属阴' },
});

export const writtenProfileOf = (element = '') =>
  TEMPERAMENT_PROFILES.find((profile) => profile.element === element);

/** What is told of somebody's nature: in full where that was written, else as their type of the twenty-five is. */
export function natureOf(t: Translate, { element, fullName }: Constitution) {
  const profile = writtenProfileOf(element);
  if (profile) {
    const { appearance, physiology, personality, diseases } = profile.identification;
    return {
      gift: tpl(t, '{el}形禀{season}之气，{core}', {
        el: t(profile.element),
        season: t(profile.season),
        core: t(profile.core),
      }),
      blood: physiology.qiBlood,
      tendency: diseases.tendency,
      look: appearance.face,
      organs: physiology.organs,
      mind: personality.emotion,
    };
  }
  const type = CONSTITUTIONS_25.find((one) => one.fullName === fullName);
  if (!type) return undefined;
  const { trait, tendency, look, mind } = type;
  const [organs, blood] = type.body.split('；');
  return {
    gift: tpl(t, '{el}形：{trait}', { el: t(type.element), trait: t(trait) }),
    blood,
    tendency,
    look,
    organs,
    mind,
  };
}

/** How the double-hour of now stands to somebody's nature. */
export function relationTo(element?: string, hour?: string): string {
  if (!element || !hour) return '';
  if (element === hour) return zh('相同（同气相求）');
  if (!isElement(element) || !isElement(hour)) return zh('相涉');
  if (GENERATES[element] === hour || GENERATES[hour] === element) return zh('相生');
  return CONTROLS[element] === hour || CONTROLS[hour] === element ? zh('相克') : zh('相涉');
}

function tendencyOf(index: number): string {
  if (index >= 75) return zh('偏高');
  return index >= 60 ? zh('平稳') : zh('偏低');
}

type Influence = { constitution: Constitution; hour?: LifeIndexShichen; index: number };

export function influenceSentence(t: Translate, { constitution, hour, index }: Influence): string {
  const { element, fullName, elegantName } = constitution;
  if (!element) return '';
  return tpl(
    t,
    '先天【{name}】主司{organ}脏腑，今日{sc}{mer}当令，与体质五行属性{rel}，故生命指数{trend}。',
    {
      name: t(fullName || elegantName || element),
      organ: isElement(element) ? t(FIVE_ELEMENTS[element].organ) : '—',
      sc: hour ? t(hour.name) : '—',
      mer: hour ? t(hour.meridian) : '',
      rel: t(relationTo(element, hour?.element)) || '—',
      trend: t(tendencyOf(index)),
    },
  );
}
