import { isFit } from '@/hearing/unfit/unfitFor';
import type { StoreInquiryReport } from '@/store/customers/archive/visit';
import { EXERCISES } from '../content/exercises';
import { ACUPOINTS, HEAD_SPA_STEPS } from '../content/headTherapy';
import { DIET_PRINCIPLE, MUSIC_INTRO, SLEEP_INTRO, SLEEP_TABOOS } from '../content/paragraphs';
import type { ElementProfile } from '../content/profiles/elementProfile';
import type {
  ExerciseGuide,
  KvItem,
  ReportDiet,
  ReportExecution,
  ReportLifestyle,
  ReportMusic,
  ReportTherapy,
} from './reportDoc';

type Profile = ElementProfile | null;
type Inquiry = StoreInquiryReport | null;

export function executionOf(profile: Profile, strains: readonly string[]): ReportExecution {
  if (!profile) return { headSpa: [], herbal: { name: '', ingredients: '', effect: '' } };
  const { points, muscles, ear } = profile.headSpa;
  return {
    headSpa: isFit(HEAD_SPA_STEPS, strains)
      ? [
          { k: '穴位', v: points },
          { k: '肌肉', v: muscles },
          { k: '耳穴', v: ear },
          { k: '步骤', v: HEAD_SPA_STEPS },
        ]
      : [],
    herbal: profile.herbal,
  };
}

/** What the inquiry advises comes first; the profile fills what it leaves open. */
export const lifestyleOf = (
  profile: Profile,
  inquiry: Inquiry,
  strains: readonly string[],
): ReportLifestyle => ({
  bedtime: bedtimeOf(profile, inquiry),
  taboos: taboosOf(profile, inquiry),
  sleepTip: sleepTipOf(profile, strains),
  therapy: therapyOf(profile, inquiry, strains),
  diet: dietOf(profile, inquiry),
  music: musicOf(profile),
  exercise: exerciseOf(profile, inquiry).filter(({ title, points }) =>
    isFit([title, ...points].join('；'), strains),
  ),
});

function sleepTipOf(profile: Profile, strains: readonly string[]): KvItem[] {
  const tip = profile?.sleepTip ?? [];
  return isFit(tip.map(({ k }) => k).join('；'), strains) ? [...tip] : [];
}

function bedtimeOf(profile: Profile, inquiry: Inquiry): string {
  const living = inquiry?.wellness.living.join('；');
  const rule = profile?.bedtime ?? '';
  if (living) return `${living}。${rule}`;
  return rule && SLEEP_INTRO + rule;
}

function taboosOf(profile: Profile, inquiry: Inquiry): string[] {
  if (!profile && !inquiry) return [];
  const own = inquiry?.avoid.length ? inquiry.avoid : profile?.taboos;
  return [...SLEEP_TABOOS, ...(own ?? [])];
}

function therapyOf(profile: Profile, inquiry: Inquiry, strains: readonly string[]): ReportTherapy {
  if (!isFit(HEAD_SPA_STEPS, strains)) return { title: '头疗', points: '', method: '', acupoints: [] };
  const advised = (inquiry?.wellness.acupoint ?? []).map(({ name, effect, duration }) => ({
    name,
    text: [effect, duration].filter(Boolean).join(' · '),
  }));
  return {
    title: '头疗',
    points: profile ? `在进行按摩时，可以按照以下顺序操作：选取${profile.therapyPoints}进行按摩。` : '',
    method: HEAD_SPA_STEPS,
    acupoints: advised.length > 0 ? advised : ACUPOINTS,
  };
}

function dietOf(profile: Profile, inquiry: Inquiry): ReportDiet {
  const { yi = [], ji = [], recipes = [] } = inquiry?.wellness.diet ?? {};
  const advised: KvItem[] = [
    { k: '宜食', v: yi.join('、') },
    ...recipes.map((v, i) => ({ k: `推荐食谱${i + 1}`, v })),
  ];
  const { staple = '', veg = '', fruit = '', meat = '', avoid = '' } = profile?.diet ?? {};
  return {
    dish: yi.length > 0 ? advised : [...(profile?.dietDish ?? [])],
    principle: DIET_PRINCIPLE,
    staple,
    veg,
    fruit,
    meat,
    avoid: ji.join('、') || avoid,
  };
}

function musicOf(profile: Profile): ReportMusic {
  if (!profile) return { intro: '', element: '', note: '', tracks: [] };
  const { element, note, track, desc } = profile.music;
  return { intro: MUSIC_INTRO, element, note, tracks: [{ name: track, desc }] };
}

function exerciseOf(profile: Profile, inquiry: Inquiry): readonly ExerciseGuide[] {
  if (!profile && !inquiry) return [];
  const points = inquiry?.wellness.exercise;
  return points?.length ? [{ title: '导引功法', points }] : EXERCISES;
}
