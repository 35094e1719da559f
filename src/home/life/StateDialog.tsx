import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { MemberOverview } from '@/core/profiles/lifeRecords';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Dialog } from '@/core/screen/Dialog';
import { Text } from '@/core/screen/Text';
import { useResponsive } from '@/core/theme/responsive';

import { StateHead } from './StateHead';
import { TreasureRows } from './TreasureRows';

type StateDialogProps = {
  open: boolean;
  /** Whose state it is, where that is not plain. */
  subtitle?: string;
  state: Pick<MemberOverview, 'lifeIndex' | 'jingQiShen'> | undefined;
  /** Stands before the level. */
  trend?: ReactNode;
  /** As the user reads it; empty without one. */
  text: string;
  /** Names the text, where more than one thing is told. */
  textTitle?: string;
  onClose: () => void;
};

/** How somebody is now: the index, the three treasures, and what follows from them. */
export function StateDialog(props: StateDialogProps) {
  const { open, subtitle, state, trend, text, textTitle, onClose } = props;
  const { palette, t } = useSettings();
  const { scale } = useResponsive();
  const { value, level } = state?.lifeIndex ?? {};
  return (
    <Dialog open={open} label={t('当前状态')} onClose={onClose}>
      <StateHead title={t('当前状态')} subtitle={subtitle} />
      <View style={[styles.score, { backgroundColor: palette.primaryLight }]}>
        <Text size="figure" weight="200" tone="primaryDeep" style={styles.value}>
          {value ?? '--'}
        </Text>
        <View>
          <Text size="detail" tone="sub">
            {t('生命指数')}
          </Text>
          <View style={styles.level}>
            {trend}
            {!!level && (
              <Text size="heading" weight="600" tone="primaryDeep">
                {t(level)}
              </Text>
            )}
          </View>
        </View>
      </View>
      <TreasureRows treasures={state?.jingQiShen} />
      {!!text && (
        <ScrollView style={[styles.text, { maxHeight: 300 * scale }]} contentContainerStyle={styles.words}>
          {textTitle && (
            <Text size="detail" weight="600" tone="sub">
              {textTitle}
            </Text>
          )}
          <Text>{text}</Text>
        </ScrollView>
      )}
      <Button kind="quiet" label={t('关闭')} onPress={onClose} />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  score: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingVertical: 12,
    borderRadius: 22,
  },
  value: { lineHeight: 60 },
  level: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flexGrow: 0, flexShrink: 1 },
  words: { gap: 4 },
});
