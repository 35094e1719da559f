import { callServer, isRefused } from '@/core/requests/callServer';
import { fieldsOf, numberOf, recordsOf, textOf } from '@/core/requests/replyFields';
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
      return [
        `🎵 五音疗疾 ${place + 1}：${textOf(fieldsOf(scene).label) || tg('五音疗疾')}${note && `（主音·${note}）`}`,
        `建议时段：${textOf(bestTime) || '—'} · ${Number(suggestedMinutes) || USUAL_MINUTES} 分钟`,
        textOf(reason),
      ].join('\n');
    });
  return blocks.length > 0 ? `【我的五音疗疾处方】\n${blocks.join('\n\n')}` : null;
}

export function aromaWords(diagnosis: unknown): string {
  const { principle, formula } = fieldsOf(diagnosis);
  const { formulaName, items, description } = fieldsOf(formula);
  const drops = recordsOf(items)
    .map(({ name, role, drops: count }) => {
      const part = textOf(role) && `（${textOf(role)}）`;
      return textOf(name) + part + (numberOf(count) ? ` ${numberOf(count)}滴` : '');
    })
    .join('、');
  return [
    '【我的芳香养生方】',
    (textOf(formulaName) || '今日芳香方') + (drops && `：${drops}`),
    textOf(description),
    textOf(principle) && `辨证思路：${textOf(principle)}`,
  ]
    .filter(Boolean)
    .join('\n');
}
