import { showAlert } from '@/core/dialogs/showAlert';
import { callServer, reasonOf } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';
import { tpl } from '@/i18n/tpl';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';

import { COMMUNITY, postsAreStale, STANDING } from '../feed/feedResources';

import type { Tie } from './ties';

/** What the user is to somebody, and whether they want to hear no more of them. */
export type Standing = { tie: Tie; isSilenced: boolean };

export type SilencedPerson = { id: string; name: string; avatar: string; since: string };

export const standingWith = (id: string) =>
  ownResource([COMMUNITY, STANDING, id], () => callServer<Standing>(`people/${encodeURIComponent(id)}`));

export const SILENCED = ownResource([COMMUNITY, 'silenced'], () =>
  callServer<SilencedPerson[]>('people/silenced'),
);

/** Hears somebody again. */
export async function unsilence(id: string): Promise<void> {
  await callServer(`people/silenced/${encodeURIComponent(id)}`, { method: 'DELETE' });
  await postsAreStale();
}

/** Something that was said, by which somebody is reported. */
export type Said = { type: 'post' | 'comment'; id: string };

/** Asks whether somebody is to be reported and heard no more, and does so. */
export function askToSilence({ id, name }: { id: string; name: string }, about?: Said): void {
  const silence = async () => {
    try {
      await callServer('people/silenced', { body: { id, about, reason: 'user-report' } });
      void postsAreStale();
      showAlert(tg('已举报，不再接收'), tg('可以在「数据与隐私」里恢复。'));
    } catch (error) {
      showAlert(tg('提交失败'), tg(reasonOf(error, zh('请稍后再试'))));
    }
  };
  showAlert(
    tg('举报并不再接收'),
    tpl(tg, '{name} 的消息、来电、评论和动态都不会再到你这里，对方不会知道。', { name }),
    [
      { text: tg('取消'), style: 'cancel' },
      { text: tg('举报并不再接收'), style: 'destructive', onPress: () => void silence() },
    ],
  );
}
