import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Breath } from '@/core/screen/Breath';
import { Button } from '@/core/screen/Button';
import { Notice } from '@/core/screen/Notice';

import { useConversationState } from '../conversation/useConversation';

/** Stands where stored messages will be, or says that they could not be loaded. */
export function OpeningFace({ onRetry }: { onRetry: () => void }) {
  const { t } = useSettings();
  const history = useConversationState((state) => (state.messages.length ? 'here' : state.history));
  if (history === 'here') return null;
  return (
    <View style={styles.face}>
      {history === 'awaited' ? (
        <Breath />
      ) : (
        <Notice icon="cloud-offline-outline" title={t('加载失败')} text={t('请检查网络后重试')}>
          <Button kind="quiet" icon="refresh" label={t('重试')} onPress={onRetry} />
        </Notice>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  face: { ...StyleSheet.absoluteFill, justifyContent: 'center', pointerEvents: 'box-none' },
});
