import { elementDetail } from '@/almanac/elementDetail';
import { isElement } from '@/almanac/fiveElements';
import type { LifeOverview } from '@/home/life/lifeOverview';
import type { Treasure } from '@/home/life/treasures';
import type { TemperamentProfile } from '@/reckoning/content/temperamentProfiles';

/** What somebody is inclined to, with its share in percent where that is known. */
export type DiseaseShare = { name: string; pct: number | null };

const MOST_WARNINGS = 6;

function warningList({ warnings, identification }: TemperamentProfile): string[] {
  const inclined = identification.diseases.tendency.split('、').filter(Boolean);
  return [...new Set([...warnings, ...inclined])].slice(0, MOST_WARNINGS);
}

type Known = {
  /** What the server has found for this person. */
  found: readonly DiseaseShare[];
  profile?: TemperamentProfile;
  element: string;
};

export function diseaseList({ found, profile, element }: Known): readonly DiseaseShare[] {
  if (found.length > 0) return found;
  const table = isElement(element) ? elementDetail(element).diseases : [];
  const shares = (profile ? warningList(profile) : []).map((name) => {
    const row =
      table.find((one) => one.name === name) ??
      table.find((one) => one.name.includes(name) || name.includes(one.name));
    return { name, pct: row?.pct ?? null };
  });
  const isOfUse = table.length === 0 || shares.some(({ pct }) => pct !== null);
  return isOfUse ? shares : table.map(({ name, pct }) => ({ name, pct }));
}

/** Of which of the three a complaint is a matter; the first word found decides. */
const MATTERS: readonly (readonly [Treasure, readonly string[]])[] = [
  ['jing', ['腰膝', '耳鸣', '健忘', '脱发', '齿', '精力', '骨']],
  ['qi', ['畏寒', '水肿', '气短', '乏力', '自汗', '尿频', '纳差']],
  ['shen', ['睡眠', '心悸', '焦虑', '多梦', '心烦', '失神']],
];
const matterOf = (name: string): Treasure =>
  MATTERS.find(([, words]) => words.some((word) => name.includes(word)))?.[0] ?? 'jing';

const USUAL = 70;
const LEAST = 4;

/** Raises what the weak ones of the three bring about, and lowers the rest, so that all together stay the same. */
export function weightDiseaseShares(
  list: readonly DiseaseShare[],
  state: LifeOverview['jingQiShen'] | undefined,
): readonly DiseaseShare[] {
  if (!state || list.every(({ pct }) => pct === null)) return list;
  const weights = list.map(({ name, pct }) => {
    const value = state[matterOf(name)]?.value ?? USUAL;
    return Math.max(LEAST, (pct ?? 0) * (1 + ((USUAL - value) / USUAL) * 0.4));
  });
  const all = weights.reduce((sum, weight) => sum + weight, 0);
  const total = list.reduce((sum, { pct }) => sum + (pct ?? 0), 0);
  if (total <= 0) return list;
  return list.map(({ name }, index) => ({
    name,
    pct: Math.round((weights[index] / all) * total * 10) / 10,
  }));
}
