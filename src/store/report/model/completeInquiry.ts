import { MATTERS } from '@/hearing/unfit/untold';
import type { ObservedSign, StoreInquiryReport, VisionFinding } from '@/store/customers/archive/visit';

type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields => typeof value === 'object' && value !== null;
const record = (value: unknown): Fields => (isRecord(value) ? value : {});
const list = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
const text = (value: unknown): string => (typeof value === 'string' ? value : '');
const texts = (value: unknown): string[] => list(value).map(text).filter(Boolean);

const TEXT_FIELDS = ['text', 'title', 'name', 'effect', 'value', 'v'];

/** An item of advice is a text, a number, or a record that holds its text in one of these fields. */
function textOf(item: unknown): string {
  if (typeof item === 'number') return String(item);
  if (!isRecord(item)) return text(item).trim();
  return text(TEXT_FIELDS.map((field) => item[field]).find((value) => value != null)).trim();
}

const listText = (value: unknown): string[] => list(value).map(textOf).filter(Boolean);

/** The service writes some scores as text. */
function score(value: unknown): number | null {
  const number = typeof value === 'string' && value.trim() ? Number(value) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : null;
}

const rating = (value: unknown) => ({ score: score(record(value).score), note: text(record(value).note) });

const signs = (value: unknown): ObservedSign[] =>
  list(value)
    .filter(isRecord)
    .map(({ k, f, t }) => ({ k: text(k), f: text(f), t: text(t) }));

/** A model wrote the analysis: whatever it left out becomes an empty text, list or record. */
export function completeInquiry(reply: unknown): StoreInquiryReport {
  const from = record(reply);
  const talent = record(from.threeTalent);
  const wellness = record(from.wellness);
  const diet = record(wellness.diet);
  const { yinYang } = from;
  return {
    chief: text(from.chief),
    intro: text(from.intro),
    advice: text(from.advice),
    suggestions: texts(from.suggestions),
    syndromeMain: text(from.syndromeMain),
    syndromeMinor: text(from.syndromeMinor),
    syndromeDetails: list(from.syndromeDetails)
      .filter(isRecord)
      .map(({ title, evidence, dataBasis }) => ({
        title: text(title),
        evidence: texts(evidence),
        dataBasis: texts(dataBasis),
      })),
    constitution: text(from.constitution),
    constitution25Key: text(from.constitution25Key),
    threeTalent: { tian: text(talent.tian), ren: text(talent.ren), link: text(talent.link) },
    jing: rating(from.jing),
    qi: rating(from.qi),
    shen: rating(from.shen),
    lifeIndex: score(from.lifeIndex),
    yinYang: isRecord(yinYang)
      ? {
          yin: score(yinYang.yin),
          yang: score(yinYang.yang),
          state: text(yinYang.state),
          advice: text(yinYang.advice),
        }
      : null,
    faceSigns: signs(from.faceSigns),
    tongueSigns: signs(from.tongueSigns),
    handSigns: signs(from.handSigns),
    wellness: {
      acupoint: list(wellness.acupoint)
        .filter(isRecord)
        .map(({ name, effect, duration }) => ({
          name: text(name),
          effect: text(effect),
          duration: text(duration),
        })),
      living: listText(wellness.living),
      diet: { yi: listText(diet.yi), ji: listText(diet.ji), recipes: listText(diet.recipes) },
      exercise: listText(wellness.exercise),
    },
    avoid: listText(from.avoid),
    health: text(from.health),
    ...(Array.isArray(from.told) && { told: texts(from.told) }),
    ...(Array.isArray(from.untold) && {
      untold: MATTERS.filter((matter) => texts(from.untold).includes(matter)),
    }),
    meta: { answeredCount: score(record(from.meta).answeredCount) ?? 0 },
    findings: list(from.findings) as VisionFinding[],
  };
}
