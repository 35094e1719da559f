import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { PaletteScope } from '@/core/theme/PaletteScope';

import { SAFETY_COLORS } from '../safetyColors';

type SafetyPageProps = {
  title: string;
  icon?: IconName;
  children: ReactNode;
  /** Sheets and dialogs, which lie over the page. */
  over?: ReactNode;
};

export function SafetyPage({ title, icon, children, over }: SafetyPageProps) {
  const { t } = useSettings();
  return (
    <PaletteScope light={SAFETY_COLORS} dark={{}}>
      <Screen>
        <PageHeader
          title={
            icon ? (
              <>
                <Icon name={icon} size={16} tone="primary" /> {t(title)}
              </>
            ) : (
              t(title)
            )
          }
        />
        <ScrollView contentContainerStyle={page.column}>{children}</ScrollView>
        {over}
      </Screen>
    </PaletteScope>
  );
}
