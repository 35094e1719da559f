/*
 * Defines the texts of a genetic record and the table that describes them. The same table gives
 * the form its inputs, the kept record its rows, and the functions below their list of keys.
 */
import { zh } from '@/i18n/zh';

/** What a genetic report tells. */
export type GeneticTexts = {
  sampleId: string;
  /** Such as "2026-03-08". */
  testDate: string;
  geneType: string;
  riskScore: string;
  traits: string;
  risks: string;
  metabolism: string;
};

type GeneticField = {
  key: keyof GeneticTexts;
  label: string;
  placeholder: string;
  isRequired?: boolean;
  isLong?: boolean;
};

/**
 * The order here is the order on screen. A new text belongs in `GeneticTexts` and here: the cast
 * in `geneticTexts` keeps the compiler from noticing one that is left out.
 */
export const GENETIC_FIELDS: readonly GeneticField[] = zh([
  { key: 'sampleId', label: '样本编号', placeholder: '如 CL20260308', isRequired: true },
  { key: 'testDate', label: '检测日期', placeholder: '格式 YYYY-MM-DD', isRequired: true },
  { key: 'geneType', label: '基因型', placeholder: '如 水型体质基因特征', isRequired: true },
  { key: 'riskScore', label: '风险评分', placeholder: '如 低风险 / 中等风险 / 76分', isRequired: true },
  {
    key: 'traits',
    label: '体质特征',
    placeholder: '如 阴虚质78% · 湿热质62%',
    isRequired: true,
    isLong: true,
  },
  { key: 'risks', label: '遗传风险', placeholder: '选填，如 FTO 中等、MTHFR 需关注', isLong: true },
  { key: 'metabolism', label: '代谢特点', placeholder: '选填，如 咖啡因代谢较慢', isLong: true },
]);

/** Seven texts, of which any can be missing. */
export const geneticTexts = (fields: Partial<GeneticTexts> = {}): GeneticTexts =>
  Object.fromEntries(GENETIC_FIELDS.map(({ key }) => [key, (fields[key] ?? '').trim()])) as GeneticTexts;

/** Why the texts are no record yet. */
export function wrongGenetic(texts: GeneticTexts): string | undefined {
  // Expects texts trimmed by `geneticTexts`, since a lone space would pass as filled in. The
  // message names the required fields by hand, so it must change along with `isRequired`.
  if (GENETIC_FIELDS.some(({ key, isRequired }) => isRequired && !texts[key])) {
    return zh('样本编号、检测日期、基因型、风险评分、体质特征为必填项');
  }
  // Tests the shape alone: "2026-03-08" passes, "2026-3-8" does not.
  return /^\d{4}-\d{2}-\d{2}$/.test(texts.testDate) ? undefined : zh('检测日期格式应为 YYYY-MM-DD');
}
