import type { ReactNode } from 'react';

import { isClosedToChildren } from '@/core/navigation/closedToChildren';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Notice } from '@/core/screen/Notice';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';

/** Keeps a child out of the screens that the child form promises not to have, whichever way led there. */
export function ChildGate({ routeName, children }: { routeName: string; children: ReactNode }) {
  const { t, childPrivacy } = useSettings();
  if (!childPrivacy || !isClosedToChildren(routeName)) return children;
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
