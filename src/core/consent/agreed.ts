import { VARIANT } from '@/core/config/variant';
import { showAlert } from '@/core/dialogs/showAlert';
import { tellsMore, type Edits } from '@/core/form/edits';
import { callServer } from '@/core/requests/callServer';
import { fieldsOf } from '@/core/requests/replyFields';
import { markStale } from '@/core/requests/resource';
import { currentPerson } from '@/core/session/person';
import { changePersonal, readPersonal } from '@/core/storage/personalKv';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';

import { DeclinedError } from './declined';

const QUESTIONS = zh({
  healthUse: {
    title: '同意保存健康信息吗？',
    text: '你自己和家人的疾病、用药、过敏、症状、经期、基因和病历都是敏感信息。澄岚只用它们建立健康档案，让建议避开不合适的内容。',
  },
  photoUse: {
    title: '同意使用面部和舌部照片吗？',
    text: '面部、舌部和手部的照片是敏感信息。它们只用于望诊：存进你的档案，供你对照。',
  },
});

/** What is kept of somebody only once they have agreed to just that. The names are the service's. */
export type SensitiveUse = keyof typeof QUESTIONS;

const PRIVACY = 'safety/privacy';
const KEPT = 'agreed-uses';

/**
 * Goes on once the user has agreed, which they are asked the first time alone. Whoever says no ends what they had begun
 * with a `DeclinedError`, and nothing else; they are asked again when they begin it anew.
 */
export async function agreed(use: SensitiveUse): Promise<void> {
  // A store's mirror has many customers and one account: it tells each of them aloud before it begins.
  if (VARIANT === 'viroza' || (await hasAgreed(use))) return;
  const { left } = currentPerson();
  const isAgreed = await ask(use);
  left.throwIfAborted();
  await remember(use, isAgreed);
  if (!isAgreed) throw new DeclinedError();
}

/** Before what somebody has changed of their health is saved. Also after a no they can delete what was kept until then. */
export async function agreedToEdits<Values extends object>(edits: Edits<Values>): Promise<void> {
  if (tellsMore(edits)) await agreed('healthUse');
}

async function hasAgreed(use: SensitiveUse): Promise<boolean> {
  const told = fieldsOf(await callServer(PRIVACY).catch(() => undefined))[use];
  if (told !== undefined) return told === true;
  // Without a network, or with a service that keeps no such answers, the device knows.
  return (await readPersonal(KEPT, fieldsOf))?.[use] === true;
}

const ask = (use: SensitiveUse) =>
  new Promise<boolean>((resolve) => {
    const { title, text } = QUESTIONS[use];
    const rest = tg('不同意也能用其他功能，以后可以在「数据与隐私」里改变。未满 14 岁，请让家长来选。');
    showAlert(tg(title), `${tg(text)}\n\n${rest}`, [
      { text: tg('不同意'), style: 'cancel', onPress: () => resolve(false) },
      { text: tg('同意'), onPress: () => resolve(true) },
    ]);
  });

async function remember(use: SensitiveUse, isAgreed: boolean) {
  await changePersonal(KEPT, fieldsOf, (kept) => ({ ...kept, [use]: isAgreed }));
  try {
    await callServer(PRIVACY, { method: 'PUT', body: { [use]: isAgreed } });
    void markStale(PRIVACY.split('/'));
  } catch (error) {
    console.warn('[consent] the service has not heard of it', error);
  }
}
