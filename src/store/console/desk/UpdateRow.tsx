import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { EFFECTIVE_VERSION_CODE, EFFECTIVE_VERSION_NAME } from '@/core/config/variant';
import { showAlert } from '@/core/dialogs/showAlert';
import { Icon } from '@/core/screen/Icon';
import { Touch } from '@/core/screen/Touch';
import { REACH } from '@/core/theme/responsive';
import { AppUpdateDialog } from '@/core/update/AppUpdateDialog';
import { checkAppUpdate } from '@/core/update/checkAppUpdate';
import type { UpdateManifest } from '@/core/update/updateManifest';
import { GhostBtn } from '@/store/kit/buttons';
import { Card } from '@/store/kit/Card';
import { MK } from '@/store/kit/consolePalette';
import { ConsoleText } from '@/store/kit/ConsoleText';

const VERSION = `v${EFFECTIVE_VERSION_NAME}（${EFFECTIVE_VERSION_CODE}）`;

/** Which version the mirror runs, and the way to a newer one. */
export function UpdateRow({ compact = false }: { compact?: boolean }) {
  const [isChecking, setIsChecking] = useState(false);
  const [update, setUpdate] = useState<UpdateManifest>();

  const check = async () => {
    setIsChecking(true);
    try {
      const found = await checkAppUpdate({ force: true });
      if (found) setUpdate(found);
      else showAlert('已是最新版本', `当前版本 v${EFFECTIVE_VERSION_NAME}，无需更新。`);
    } catch {
      showAlert('没能检查更新', '暂时读不到版本信息，请检查网络后重试。');
    }
    setIsChecking(false);
  };

  return (
    <>
      {compact ? (
        <Touch onPress={check} disabled={isChecking} style={styles.line}>
          <ConsoleText size="detail" tone="dim">
            {`版本 ${VERSION}`}
          </ConsoleText>
          <View style={styles.divider} />
          <ConsoleText size="detail" tone="purple">
            {isChecking ? '检查中…' : '检查更新'}
          </ConsoleText>
          {isChecking && <ActivityIndicator size="small" color={MK.purple} />}
        </Touch>
      ) : (
        <Card>
          <View style={styles.row}>
            <Icon name="cloud-download-outline" size={24} color={MK.purple} />
            <View style={styles.words}>
              <ConsoleText weight="600">版本与更新</ConsoleText>
              <ConsoleText size="detail" tone="sub">
                {`当前 ${VERSION}；有新版本可直接在本机下载并安装`}
              </ConsoleText>
            </View>
            {isChecking ? (
              <ActivityIndicator color={MK.purple} />
            ) : (
              <GhostBtn label="检查更新" onPress={check} />
            )}
          </View>
          <ConsoleText size="note" tone="dim">
            {
              '更新包按本机 CPU 架构选择，下载完自动唤起系统安装器；若提示「不允许安装未知应用」，按提示允许一次即可，安装包已缓存不会重下。'
            }
          </ConsoleText>
        </Card>
      )}
      {update && <AppUpdateDialog info={update} onClose={() => setUpdate(undefined)} />}
    </>
  );
}

const styles = StyleSheet.create({
  line: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10 * REACH,
    minHeight: 44 * REACH,
  },
  divider: { width: 1, height: 12 * REACH, backgroundColor: MK.dim },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 * REACH },
  words: { flex: 1 },
});
