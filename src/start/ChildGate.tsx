import type { ReactNode } from 'react';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Notice } from '@/core/screen/Notice';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';

/** Where things are sold, and where strangers are met. Relatives write in `zoderer-chat`. */
const CLOSED = new Set([
  'shop',
  'product-detail',
  'order-confirm',
  'my-orders',
  'fubao-shop',
  'aroma',
  'connector-center',
  'connector-detail',
  'fubao-rank',
  'zoderer',
  'zoderer-post',
  'zoderer-publish',
  'zoderer-notifications',
  'zoderer-user-list',
  'heart-square',
  'social-pairing',
]);

/** Keeps a child out of the screens that the child form promises not to have, whichever way led there. */
export function ChildGate({ routeName, children }: { routeName: string; children: ReactNode }) {
  const { t, childPrivacy } = useSettings();
  if (!childPrivacy || !CLOSED.has(routeName)) return children;
  return (
    <Screen>
      <PageHeader title={t('儿童版')} />
      <Notice
        icon="shield-checkmark-outline"
        title={t('儿童版里没有这一页')}
        text={t('这里不卖东西，也没有陌生人。')}
      />
    </Screen>
  );
}
