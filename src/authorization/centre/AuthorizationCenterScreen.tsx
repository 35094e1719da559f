import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { useSessionToken } from '@/core/session/useSessionToken';
import { tpl } from '@/i18n/tpl';

import type { GranteeTemplate } from '../grants/granteeTemplates';
import { migrateLegacyBindings } from '../grants/grants';
import { GranteePicker } from './GranteePicker';
import { GrantForm } from './GrantForm';
import { GrantList } from './GrantList';

type View = { mode: 'list' } | { mode: 'pick' } | { mode: 'form'; template: GranteeTemplate };

/** Who may see what of the user, for how long, and how to take it back. */
export function AuthorizationCenterScreen() {
  const { t } = useSettings();
  const token = useSessionToken();
  const [view, setView] = useState<View>({ mode: 'list' });
  const show = (mode: 'list' | 'pick') => () => setView({ mode });

  useEffect(() => {
    // What is still on this device is handed over at the next visit.
    if (token) migrateLegacyBindings().catch(() => {});
  }, [token]);

  const titles = {
    list: () => t('授权管理'),
    pick: () => t('选择被授权方'),
    form: () => (view.mode === 'form' ? tpl(t, '向{label}授权', { label: t(view.template.label) }) : ''),
  };
  return (
    <Screen>
      <PageHeader title={titles[view.mode]()} />
      {/* Each view begins at its top. */}
      <ScrollView key={view.mode} contentContainerStyle={page.column}>
        {view.mode === 'list' && <GrantList onAdd={show('pick')} />}
        {view.mode === 'pick' && (
          <GranteePicker onPick={(template) => setView({ mode: 'form', template })} onBack={show('list')} />
        )}
        {view.mode === 'form' && (
          <GrantForm template={view.template} onGranted={show('list')} onBack={show('pick')} />
        )}
      </ScrollView>
    </Screen>
  );
}
