import { StyleSheet, View } from 'react-native';

import type { ScreenPath } from '@/core/navigation/screens';
import { isClosedToChildren } from '@/core/navigation/closedToChildren';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { breakInEqualShares } from '@/core/screen/text/longWords';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { BRAND } from '@/core/theme/tokens';
import { zh } from '@/i18n/zh';

import { TintedIcon } from '../look/SolidIcon';

type Entry = {
  label: string;
  sub: string;
  icon: string;
  color: string;
  route: ScreenPath;
};

const FUBAO_ENTRIES: readonly Entry[] = zh([
  { label: '积福中心', sub: '做任务', icon: 'dharmachakra', color: BRAND, route: '/fubao-tasks' },
  {
    label: '福气榜',
    sub: '排行',
    icon: 'trophy',
    color: PAINT.honey,
    route: '/fubao-rank',
  },
  {
    label: '福气铺',
    sub: '换好礼',
    icon: 'gift',
    color: PAINT.vermilion,
    route: '/fubao-shop',
  },
  { label: '福气明细', sub: '流水', icon: 'scroll', color: PAINT.emerald, route: '/fubao-detail' },
]);

/** The other screens about points. */
export function Entries() {
  const { palette, t, fontScale, childPrivacy } = useSettings();
  const entries = FUBAO_ENTRIES.filter(({ route }) => !(childPrivacy && isClosedToChildren(route)));
  const isWordy = breakInEqualShares(
    entries.map(({ label, sub }) => `${t(label)} ${t(sub)}`),
    fontScale,
  );
  const router = useSafeRouter();
  return (
    <View style={styles.entries}>
      {entries.map(({ label, sub, icon, color, route }) => (
        <Touch
          key={route}
          onPress={router.to(route)}
          style={[
            styles.entry,
            isWordy && styles.half,
            { backgroundColor: palette.card, borderColor: palette.border },
          ]}
        >
          <TintedIcon name={icon} color={color} />
          <Text size="detail" weight="600" style={styles.label}>
            {t(label)}
          </Text>
          <Text size="mark" tone="sub" style={styles.label}>
            {t(sub)}
          </Text>
        </Touch>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  entries: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  entry: {
    flex: 1,
    alignItems: 'center',
    gap: 4,
    paddingVertical: 12,
    paddingHorizontal: 4,
    borderRadius: 18,
    borderWidth: 1,
  },
  half: { flexBasis: '40%' },
  label: { textAlign: 'center' },
});
