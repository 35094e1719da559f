/*
 * Takes a text whose first line is the fixed question and whose second is a blend, and answers how
 * to use it. The oils are found again by their names in the reader's language and composed anew
 * under the person's gate. The blend as it was told opens the answer, followed by the notes of its
 * oils, its cautions and a general warning.
 */
import { AROMA_NOTE_HINTS, AROMA_NOTE_LABELS } from '@/aroma/aromaNotes';
import { AROMA_QUESTION } from '@/aroma/aromaQuestion';
import { loadLanguage } from '@/i18n/dictionaries/localeDicts';
import { isZhLang } from '@/i18n/languageGroups';
import { answerThrough, gateFor, type Answer } from '../../advice/gate';
import { baseOilFor, blendOf } from '../../aroma/compose';
import { OILS } from '../../aroma/oils';
import { languageOf, speakerOf } from '../../core/speaker';
import { AROMA_IN_ENGLISH } from '../../english/aroma';
import type { Question } from './answer';

/** The screen of scents hands over its blend, and asks how it is used and what to take care of. */
export async function aromaAnswer({ text, person }: Question, lang: string): Promise<Answer | undefined> {
  const [asked, chosen] = text.split('\n');
  if (!chosen) return undefined;
  const reader = { header: () => lang };
  if (!isZhLang(lang)) await loadLanguage(languageOf(reader));
  const speaker = speakerOf(reader, AROMA_IN_ENGLISH);
  const { say, told, heard } = speaker;
  if (!heard(asked, [AROMA_QUESTION])) return undefined;
  // What stands behind an oil's name gives its drops: “葡萄柚 2 滴” leaves “ 2 滴”, so 2. Without a
  // figure 1 is taken, and an oil that isn't named drops out.
  const picks = OILS.flatMap((oil) => {
    const [, after] = chosen.split(say(oil.name));
    return after ? [{ oil, drops: Number(/\d+/.exec(after)?.[0] ?? 1) }] : [];
  });
  const gate = gateFor(person);
  // With no oil recognised this is 0, so the notes stay empty and the section of cautions is left
  // out.
  const blend = picks.length && blendOf(picks, { gate, baseOil: baseOilFor(gate), reason: '', speaker });
  const listOf = (lines: readonly string[]) => lines.map((line) => `- ${line}`).join('\n');
  const notes = (blend ? blend.oils : []).map(
    ({ name, note, effect }) =>
      `**${say(AROMA_NOTE_LABELS[note])}** ${say(name)} · ${say(effect)} · ${say(AROMA_NOTE_HINTS[note])}`,
  );
  const sections = [
    chosen,
    listOf(notes),
    ...(blend ? [`## ${say('使用禁忌')}\n${listOf(blend.cautions.map(told))}`] : []),
    say(
      '精油为芳香调理用品，不能替代药物。皮肤使用务必以基础油稀释至 1%-3%，孕妇、婴幼儿、癫痫患者慎用，首次使用请做皮肤测试。',
    ),
  ];
  // The blend was made for whoever asks, and warnings are no advice.
  return answerThrough(
    { text: '', person },
    { text: sections.filter(Boolean).join('\n\n'), isRefusal: true },
  );
}
