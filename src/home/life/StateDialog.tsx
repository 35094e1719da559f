import { ScrollView, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Dialog } from '@/core/screen/Dialog';
import { Text } from '@/core/screen/Text';
import { useResponsive } from '@/core/theme/responsive';

import type { LifeOverview } from './lifeOverview';
import { TreasureRows } from './TreasureRows';

type StateDialogProps = {
  open: boolean;
  overview: LifeOverview | undefined;
  /** As the user reads it; empty without one. */
  stateText: string;
  onClose: () => void;
};

export function StateDialog({ open, overview, stateText, onClose }: StateDialogProps) {
  const { palette, t } = useSettings();
  const { scale } = useResponsive();
  const { value, level } = overview?.lifeIndex ?? {};
  return (
    <Dialog open={open} label={t('当前状态')} onClose={onClose}>
      <Text role="heading" size={18} weight="700" style={styles.centred}>
        {t('当前状态')}
      </Text>
      <View style={[styles.score, { backgroundColor: palette.primaryLight }]}>
        <Text size={48} weight="200" tone="primaryDeep" style={styles.value}>
          {value ?? '--'}
        </Text>
        <View>
          <Text size={13} tone="sub">
            {t('生命指数')}
          </Text>
          {!!level && (
            <Text size={17} weight="600" tone="primaryDeep">
              {t(level)}
            </Text>
          )}
        </View>
      </View>
      <TreasureRows treasures={overview?.jingQiShen} />
      {!!stateText && (
        <ScrollView style={[styles.text, { maxHeight: 300 * scale }]}>
          <Text size={15} tone="sub" style={styles.reading}>
            {stateText}
          </Text>
        </ScrollView>
      )}
      <Button kind="quiet" label={t('关闭')} onPress={onClose} />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  score: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingVertical: 12,
    borderRadius: 22,
  },
  value: { lineHeight: 60 },
  text: { flexGrow: 0, flexShrink: 1 },
  reading: { lineHeight: 25 },
});
