import type { ReactNode } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { FootBar, FootShare } from '@/core/screen/frame/FootBar';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

type SettingsPageProps = {
  title: string;
  saveLabel: string;
  isSaving: boolean;
  /** Missing as long as the settings were not loaded: what is unknown cannot be replaced. */
  onSave?: () => void;
  /** Stays above what scrolls. */
  head?: ReactNode;
  children: ReactNode;
};

/** Choices that hold once they are saved, all together. */
export function SettingsPage({ title, saveLabel, isSaving, onSave, head, children }: SettingsPageProps) {
  const { palette, t } = useSettings();
  return (
    <Screen safeAreaEdges={['top', 'left', 'right']} scrollable>
      <PageHeader
        title={title}
        right={
          onSave && (
            <Touch aria-busy={isSaving} disabled={isSaving} onPress={onSave} style={styles.save}>
              {isSaving ? (
                <ActivityIndicator size="small" color={palette.primaryDeep} />
              ) : (
                <Text size="heading" weight="700" tone="primaryDeep">
                  {t('保存')}
                </Text>
              )}
            </Touch>
          )
        }
      />
      {head}
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={page.column}>
        {children}
      </ScrollView>
      {onSave && (
        <FootBar>
          <FootShare>
            <Button label={saveLabel} busy={isSaving} onPress={onSave} />
          </FootShare>
        </FootBar>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  save: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
