import { callServer, isRefused } from '@/core/requests/callServer';
import { fieldsOf, numberOf, recordsOf, textOf } from '@/core/requests/replyFields';
import { bracketed, labelled } from '@/i18n/joined';
import { tpl } from '@/i18n/tpl';
import { tg } from '@/i18n/translate';

const MOST_MUSIC = 2;
const USUAL_MINUTES = 20;

/** What the service has prescribed, as words for a post; null when it has nothing. */
export type Prescription = () => Promise<string | null>;

/** A refusal means that there is none; only a lost connection is a failure. */
async function ask(...call: Parameters<typeof callServer>): Promise<unknown> {
  try {
    return await callServer(...call);
  } catch (error) {
    if (isRefused(error)) return null;
    throw error;
  }
}

export const readMusic: Prescription = async () => {
  const set = await ask('/healing-music/prescriptions');
  return musicWords(fieldsOf(set).prescriptions);
};

export const readAroma: Prescription = async () => {
  const diagnosis = await ask('/aroma/diagnose', { body: { symptoms: [] } });
  return diagnosis ? aromaWords(diagnosis) : null;
};

export function musicWords(prescriptions: unknown): string | null {
  const blocks = recordsOf(prescriptions)
    .slice(0, MOST_MUSIC)
    .map(({ scene, tone, bestTime, suggestedMinutes, reason }, place) => {
      const note = textOf(fieldsOf(tone).note);
      const use = textOf(fieldsOf(scene).label) || tg('五音疗疾');
      return [
        labelled(
          tg,
          `🎵 ${tg('五音疗疾')} ${place + 1}`,
          note ? bracketed(tg, use, tpl(tg, '主音·{note}', { note: tg(note) })) : use,
        ),
        tpl(tg, '建议时段：{time} · {n} 分钟', {
          time: textOf(bestTime) || '—',
          n: Number(suggestedMinutes) || USUAL_MINUTES,
        }),
        textOf(reason),
      ].join('\n');
    });
  return blocks.length > 0 ? `${tg('【我的五音疗疾处方】')}\n${blocks.join('\n\n')}` : null;
}

export function aromaWords(diagnosis: unknown): string {
  const { principle, formula } = fieldsOf(diagnosis);
  const { formulaName, items, description } = fieldsOf(formula);
  const drops = recordsOf(items)
    .map(({ name, role, drops: count }) => {
      const oil = textOf(role) ? bracketed(tg, textOf(name), tg(textOf(role))) : textOf(name);
      const n = numberOf(count);
      return n ? `${oil} ${tpl(tg, '{n}滴', { n }).trim()}` : oil;
    })
    .join(tg('、'));
  const title = textOf(formulaName) || tg('今日芳香方');
  return [
    tg('【我的芳香养生方】'),
    drops ? labelled(tg, title, drops) : title,
    textOf(description),
    textOf(principle) && labelled(tg, tg('辨证思路'), textOf(principle)),
  ]
    .filter(Boolean)
    .join('\n');
}
