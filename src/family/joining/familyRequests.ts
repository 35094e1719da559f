import { callServer } from '@/core/requests/callServer';
import { markStale, ownResource } from '@/core/requests/resource';
import { tpl, type Translate } from '@/i18n/tpl';

/** Somebody who would become a relative of a child of the user's family. */
export type FamilyRequest = {
  id: string;
  childId: string;
  childName: string;
  name: string;
  /** What they say they are to the child, where it is the child's family that they join. */
  relation: string;
  /** Whose family they have joined already, and to whom that relation is. */
  viaName?: string;
  /** Who would come along with them, by their names. */
  others?: readonly string[];
};

const PATH = '/life-archive/family/requests';

export const FAMILY_REQUESTS = ownResource(['life-archive', 'family', 'requests'], () =>
  callServer<FamilyRequest[]>(PATH),
);

export async function answerFamilyRequest({ id, childId }: FamilyRequest, answer: 'yes' | 'no') {
  await callServer(`${PATH}/${encodeURIComponent(id)}`, { method: 'PUT', body: { childId, answer } });
  await markStale(['life-archive']);
}

/** For whoever waits: who is asked, and what helps where the wrong one is. */
export const waitingWords = (t: Translate, asked: readonly string[]): string =>
  [
    asked.length
      ? tpl(t, '已请 {names} 确认。有一位同意后，您和孩子就是家人了，会收到通知。', {
          names: asked.join('、'),
        })
      : t('已经请孩子的家人确认。有一位同意后，你们就是家人了，会收到通知。'),
    t(
      '等不到回答，或者这里面有人不该是孩子的家人？在孩子的手机上打开「设置 → 家人档案管理」，移除 TA，再扫一次孩子的邀请码。',
    ),
  ].join('\n\n');
