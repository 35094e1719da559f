import type { WellnessAdviceCategory } from '@/devices/advice/adviceRecords';
import { bracketed, labelled, listed } from '@/i18n/joined';
import { tpl, type Translate } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';
import type { TemperamentProfile } from '@/reckoning/content/temperamentProfiles';

/** One direction of care: in a line while it is closed, in full when it is open. */
export type PlanRow = {
  key: string;
  title: string;
  brief: string;
  /** Of the server's plan; without one the lines tell it. */
  category?: WellnessAdviceCategory;
  lines: readonly string[];
};

const DIRECTIONS: readonly { key: string; title: string; categories: readonly string[] }[] = zh([
  { key: 'diet', title: '饮食搭配', categories: ['diet'] },
  { key: 'lifestyle', title: '生活起居', categories: ['lifestyle'] },
  { key: 'emotion', title: '情志修养', categories: ['emotion'] },
  { key: 'external', title: '外治调理', categories: ['meridian', 'external'] },
  { key: 'exercise', title: '武术运动', categories: ['exercise'] },
  { key: 'breath', title: '呼吸吐纳', categories: ['breath'] },
]);

export function buildPlanRows(
  plan: readonly WellnessAdviceCategory[],
  profile: TemperamentProfile | undefined,
  t: Translate,
): readonly PlanRow[] {
  if (plan.length === 0) return profile ? rowsOfProfile(profile, t) : [];
  return DIRECTIONS.map(({ key, title, categories }) => {
    const category = plan.find((one) => categories.includes(one.category));
    const first = category?.items?.[0];
    const brief = first?.brief || first?.name;
    return {
      key,
      title,
      category,
      brief: brief ? t(brief) : t('展开查看具体操作方法与依据'),
      lines: [],
    };
  });
}

function rowsOfProfile({ health }: TemperamentProfile, t: Translate): readonly PlanRow[] {
  const { diet, lifestyle, emotional, exercise, meridian } = health;
  return [
    {
      key: 'diet',
      title: '饮食搭配',
      brief: tpl(t, '宜：{a}；忌：{b}', {
        a: listed(t, diet.suitable.slice(0, 3)),
        b: listed(t, diet.avoid),
      }),
      lines: [
        t('宜：') + listed(t, diet.suitable),
        t('忌：') + listed(t, diet.avoid),
        t('茶饮：') + diet.tea,
      ],
    },
    {
      key: 'routine',
      title: '生活起居',
      brief: lifestyle.tips[0] ?? '',
      lines: [
        `${t('起床：')}${lifestyle.wakeTime}｜${t('入睡：')}${lifestyle.sleepTime}`,
        ...lifestyle.tips.map((tip) => `· ${tip}`),
      ],
    },
    {
      key: 'emotion',
      title: '情志修养',
      brief: labelled(t, emotional.method, emotional.practices[0] ?? ''),
      lines: [emotional.method, ...emotional.practices.map((practice) => `· ${practice}`)],
    },
    {
      key: 'exercise',
      title: '武术运动',
      brief: t('导引术：') + listed(t, exercise.recommended.slice(0, 2)),
      lines: [t('宜习：') + listed(t, exercise.recommended), t('忌练：') + listed(t, exercise.avoid)],
    },
    {
      key: 'meridian',
      title: '外治调理',
      brief: `${listed(
        t,
        meridian.acupoints.map(({ name }) => name),
      )}${t('，')}${t('按揉3-5分钟')}`,
      lines: [
        t('主经：') + meridian.main,
        ...meridian.acupoints.map(
          ({ name, location, effect }) => `· ${labelled(t, bracketed(t, name, location), effect)}`,
        ),
      ],
    },
  ];
}
