import { StyleSheet, View } from 'react-native';

import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

import { mayLocate, MY_REGION } from './myRegion';
import type { RegionTarget } from './regionSelection';

type RegionStartProps = { target: RegionTarget; onPick: (value: string) => void; onChina: () => void };

/** The short ways to a place, above the countries. */
export function RegionStart({ target, onPick, onChina }: RegionStartProps) {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  const mine = useResource(MY_REGION);
  const match = mine.data && !mine.data.isRefused ? mine.data.match : undefined;

  const pickMine = async () => {
    if (match?.value) return onPick(match.value);
    if (mine.data?.isRefused && !(await mayLocate())) tellToAllow(t('需要位置权限'), t('定位未授权'));
    else await mine.reload();
  };
  const whereabouts = () => {
    if (match) return match.display || match.value;
    if (mine.isLoading || mine.isRefreshing) return t('正在定位...');
    return mine.data?.isRefused ? t('定位未授权') : t('定位不可用，点击重试');
  };

  return (
    <View style={styles.start}>
      <View style={styles.ways}>
        <Way icon="locate" label={t('当前位置')} onPress={() => void pickMine()} />
        <Way icon="pencil" label={t('自定义地点')} onPress={router.to('/region-custom', { target })} />
        <Way icon="compass" label={t('搜索地址')} onPress={router.to('/region-search', { target })} />
      </View>
      <Touch onPress={() => void pickMine()} style={[styles.line, { backgroundColor: palette.primaryLight }]}>
        <Icon name="location" size={18} tone={match ? 'primaryDeep' : 'sub'} />
        <Text tone={match ? 'primaryDeep' : 'sub'} weight={match ? '600' : '400'} style={styles.words}>
          {whereabouts()}
        </Text>
      </Touch>
      <Text role="heading" size="detail" weight="600" tone="sub" style={styles.others}>
        {t('其他地区')}
      </Text>
      <Touch
        onPress={onChina}
        style={[styles.line, { backgroundColor: palette.card, borderColor: palette.border }, styles.china]}
      >
        <Text size="heading" weight="600" style={styles.words}>
          {t('中国')}
        </Text>
        <Icon name="chevron-forward" size={16} tone="dim" />
      </Touch>
    </View>
  );
}

function Way({ icon, label, onPress }: { icon: IconName; label: string; onPress: () => void }) {
  const { palette } = useSettings();
  return (
    <Touch
      onPress={onPress}
      style={[styles.way, { backgroundColor: palette.card, borderColor: palette.border }]}
    >
      <View style={[styles.seal, { backgroundColor: palette.primaryLight }]}>
        <Icon name={icon} size={20} tone="primaryDeep" />
      </View>
      <Text size="detail" weight="600" style={styles.centred}>
        {label}
      </Text>
    </Touch>
  );
}

const styles = StyleSheet.create({
  start: { gap: 12, paddingTop: 8, marginEnd: 28 },
  ways: { flexDirection: 'row', gap: 10 },
  way: {
    flex: 1,
    alignItems: 'center',
    gap: 8,
    paddingVertical: 14,
    paddingHorizontal: 2,
    borderRadius: 18,
    borderWidth: 1,
  },
  seal: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  centred: { textAlign: 'center' },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 48,
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderRadius: 16,
  },
  words: { flex: 1 },
  others: { marginTop: 8, marginStart: 4 },
  china: { borderWidth: 1 },
});
