import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { GOLD_LINE } from '@/core/theme/tokens';

import { canOpenSettings, openSettings } from './tellToAllow';

type CameraRefusedProps = { canAskAgain: boolean; onAsk: () => unknown; onAlbum: () => void };

/** Without the camera a photo that is there already serves as well. */
export function CameraRefused({ canAskAgain, onAsk, onAlbum }: CameraRefusedProps) {
  const { t } = useSettings();
  const router = useSafeRouter();
  return (
    <View style={styles.page}>
      <View style={styles.seal}>
        <Icon name="camera-outline" size={36} color="#FFFFFF" />
      </View>
      <Text role="heading" size={20} weight="700" style={styles.light}>
        {t('需要相机权限')}
      </Text>
      <Text style={styles.text}>
        {t(
          canAskAgain
            ? 'AI 相机需要访问相机以拍摄识别'
            : '相机权限已被关闭，请在系统设置中为澄岚开启相机权限后重试',
        )}
      </Text>
      <View style={styles.ways}>
        {canAskAgain ? (
          <Button label={t('授予权限')} onPress={onAsk} />
        ) : (
          canOpenSettings && <Button label={t('去系统设置开启')} onPress={openSettings} />
        )}
        <Way label={t('从相册选择')} onPress={onAlbum} />
        <Way label={t('返回')} onPress={router.back} />
      </View>
    </View>
  );
}

const Way = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Touch onPress={onPress} style={styles.way}>
    <Text size={16} weight="600" style={styles.light}>
      {label}
    </Text>
  </Touch>
);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    padding: 36,
    backgroundColor: '#0D0A18',
  },
  seal: {
    width: 92,
    height: 92,
    marginBottom: 14,
    borderRadius: 46,
    borderWidth: 1,
    borderColor: GOLD_LINE,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.06)',
  },
  light: { color: '#FFFFFF' },
  text: { color: 'rgba(255, 255, 255, 0.7)', textAlign: 'center', maxWidth: 320 },
  ways: { width: 260, marginTop: 24, gap: 6 },
  way: { minHeight: 48, alignItems: 'center', justifyContent: 'center' },
});
