import { StyleSheet, View } from 'react-native';

import { entryIn } from '@/almanac/entryIn';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { zh } from '@/i18n/zh';

import { PointsCard, PointsHead } from '../look/PointsCard';
import type { FubaoCoupon } from '../pointsApi';

const MOST_SHOWN = 8;
const STATUS: Partial<Record<string, string>> = zh({ unused: '待使用', used: '已使用' });

export function Coupons({ coupons }: { coupons: readonly FubaoCoupon[] }) {
  const { palette, t } = useSettings();
  return (
    <PointsCard>
      <PointsHead title={t('我的优品券')} />
      {coupons.slice(0, MOST_SHOWN).map(({ code, faceValue, status }) => (
        <View key={code} style={[styles.row, { borderColor: palette.border }]}>
          <Text selectable weight="600" style={styles.code}>
            {code}
          </Text>
          <Text weight="700" tone="primaryDeep">
            ¥{faceValue}
          </Text>
          <Text size="note" tone={status === 'unused' ? 'safe' : 'sub'}>
            {t(entryIn(STATUS, status) ?? '已过期')}
          </Text>
        </View>
      ))}
    </PointsCard>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  code: { flex: 1, letterSpacing: 1 },
});
