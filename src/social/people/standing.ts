import { showAlert } from '@/core/dialogs/showAlert';
import { callServer, isMissing, reasonOf } from '@/core/requests/callServer';
import { markStale, ownResource } from '@/core/requests/resource';
import { tpl } from '@/i18n/tpl';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';

import { COMMUNITY, postsAreStale, STANDING } from '../feed/feedResources';
import { reportContent } from '../feed/publishing';

import type { Tie } from './ties';

/** What the user is to somebody, and whether they want to hear no more of them. */
export type Standing = {
  tie: Tie;
  isSilenced: boolean;
  /** They have closed their account. */
  isGone?: boolean;
};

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

/** Asks whether somebody is to be heard no more, with or without a report, and does so. */
export function askToSilence({ id, name }: { id: string; name: string }, about?: Said): void {
  const silence = (reason?: string) =>
    orSay(async () => {
      const body = { id, about, reason };
      const silenced = callServer<{ takesAlerts: boolean; isStillTold?: boolean }>('people/silenced', {
        body,
      });
      const answer = await silenced.catch((error) => {
        if (reason && isMissing(error)) return undefined;
        throw error;
      });
      // Where the service silences nobody, it takes the report alone.
      if (!answer) {
        await reportContent({ ...(about ?? { type: 'user', id }), reason: 'user-report' });
        return showAlert(tg('已收到举报'));
      }
      void postsAreStale();
      const title = reason ? tg('已举报，不再接收') : tg('已不再接收');
      if (answer.takesAlerts) askAboutAlerts(title, { id, name });
      else showAlert(title, tg('可以在「数据与隐私」里恢复。'));
      if (answer.isStillTold) askAboutInsight({ id, name });
    });
  showAlert(
    tg('不再接收'),
    tpl(tg, '{name} 的消息、来电、评论和动态都不会再到你这里，对方不会知道。你同意接收的健康预警仍会送达。', {
      name,
    }),
    [
      { text: tg('取消'), style: 'cancel' },
      { text: tg('不再接收'), onPress: () => void silence() },
      { text: tg('举报并不再接收'), style: 'destructive', onPress: () => void silence('user-report') },
    ],
  );
}

/** They hold measured values alone, and somebody may count on them: the one who sends them learns of a no. */
const askAboutAlerts = (title: string, { id, name }: { id: string; name: string }) =>
  showAlert(
    title,
    tpl(tg, '{name} 身体读数异常时，你仍会收到健康预警。也不想接收的话，对方会看到你没有同意。', { name }),
    [
      { text: tg('继续接收预警'), style: 'cancel' },
      { text: tg('预警也不接收'), onPress: () => void orSay(() => declineAlerts(id)) },
    ],
  );

/** Whoever is silenced still reads what they were granted: that ends by a choice of its own. */
const askAboutInsight = ({ id, name }: { id: string; name: string }) =>
  showAlert(
    tg('授权管理'),
    tpl(tg, '{name} 仍会收到你的健康预警，或按授权查看你的健康数据。要一并撤销吗？', { name }),
    [
      { text: tg('暂不'), style: 'cancel' },
      { text: tg('撤销'), style: 'destructive', onPress: () => void orSay(() => endInsight(id)) },
    ],
  );

async function endInsight(id: string) {
  await callServer(`people/${encodeURIComponent(id)}/insight`, { method: 'DELETE' });
  void markStale([]);
}

async function declineAlerts(id: string) {
  const path = `/vital-alerts/senders/${encodeURIComponent(id)}`;
  await callServer(path, { method: 'PUT', body: { answer: 'no' } });
  void markStale(['vital-alert']);
}

const orSay = (act: () => Promise<void>) =>
  act().catch((error) => showAlert(tg('提交失败'), tg(reasonOf(error, zh('请稍后再试')))));
