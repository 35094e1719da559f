import { StyleSheet, View } from 'react-native';

import { canOpenSettings, openSettings, tellToAllow } from '@/core/dialogs/tellToAllow';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { PageNotice } from '@/core/screen/Notice';

type CameraRefusedProps = {
  canAskAgain: boolean;
  onAsk: () => Promise<{ granted: boolean }>;
  onAlbum: () => void;
};

/** Without the camera a photo that is there already serves as well. */
export function CameraRefused({ canAskAgain, onAsk, onAlbum }: CameraRefusedProps) {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  const ask = async () => {
    const { granted } = await onAsk();
    // A browser says of every refusal that one may ask again, and then does not.
    if (!granted && !canOpenSettings) tellToAllow(t('需要相机权限'), '');
  };
  return (
    <View style={[styles.page, { backgroundColor: palette.bg }]}>
      <PageNotice
        icon="camera-outline"
        title={t('需要相机权限')}
        text={t(
          canAskAgain
            ? 'AI 相机需要访问相机以拍摄识别'
            : '相机权限已被关闭，请在系统设置中为澄岚开启相机权限后重试',
        )}
      >
        {canAskAgain ? (
          <Button label={t('授予权限')} onPress={ask} />
        ) : (
          canOpenSettings && <Button label={t('去系统设置开启')} onPress={openSettings} />
        )}
        <Button kind="quiet" label={t('从相册选择')} onPress={onAlbum} />
        <Button kind="quiet" label={t('返回')} onPress={router.back} />
      </PageNotice>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center' } });
