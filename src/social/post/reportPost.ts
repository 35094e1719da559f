import { showAlert } from '@/core/dialogs/showAlert';
import { currentPerson } from '@/core/session/person';

import { ZODERER_MEDICAL_DISCLAIMER, type ZodererPost } from '../feed/feedRecords';
import { reportContent } from '../feed/publishing';
import { askToSilence } from '../people/standing';

/** Asks whether a post is to be reported, and does so. */
export function reportPost({ id, author }: ZodererPost, t: (text: string) => string): void {
  showAlert(t('举报内容'), t(ZODERER_MEDICAL_DISCLAIMER), [
    { text: t('取消'), style: 'cancel' },
    {
      text: t('涉嫌违规'),
      onPress: () =>
        void reportContent({ type: 'post', id, reason: 'user-report' }).then(
          (isTold) => showAlert(isTold ? t('已收到举报') : t('请先登录')),
          () => showAlert(t('提交失败'), t('请稍后再试')),
        ),
    },
    ...(author.id === currentPerson().id
      ? []
      : [
          {
            text: t('举报并不再接收'),
            onPress: () => askToSilence({ id: author.id, name: author.nickname }, { type: 'post', id }),
          },
        ]),
  ]);
}
