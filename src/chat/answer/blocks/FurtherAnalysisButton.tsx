import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import type { ActionBlock } from '@/chat/conversation/chatMessage';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE, BRAND } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';

type FurtherAnalysisButtonProps = { block: ActionBlock; onPress: () => void };

/** Leads from an answer to a full inquiry. */
export function FurtherAnalysisButton({ block, onPress }: FurtherAnalysisButtonProps) {
  const { t } = useSettings();
  const { label, missing } = block;
  const kinds = Array.isArray(missing) ? missing.join(' · ') : '';
  return (
    <Touch onPress={onPress} style={styles.button}>
      <LinearGradient
        colors={[PAINT.amethyst, BRAND]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.tile}>
        <Icon name="sparkles" size={16} color={WHITE} />
      </View>
      <View style={styles.words}>
        <Text weight="700" style={styles.light}>
          {label || t('进一步分析我的体质')}
        </Text>
        <Text size="note" style={styles.paler}>
          {kinds
            ? tpl(t, '补充 {kinds}，获取更准确的全面辨析', { kinds })
            : t('综合多维数据，获取更准确的全面辨析')}
        </Text>
      </View>
      <Icon name="chevron-forward" size={15} color={hexToRgba(WHITE, 0.85)} />
    </Touch>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 14,
    paddingVertical: 12,
    borderRadius: 14,
    overflow: 'hidden',
  },
  tile: {
    width: 30,
    height: 30,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: hexToRgba(WHITE, 0.22),
  },
  words: { flex: 1 },
  light: { color: WHITE },
  paler: { color: hexToRgba(WHITE, 0.88) },
});
