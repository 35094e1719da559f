import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Breath } from '@/core/screen/motion/Breath';
import { glide } from '@/core/screen/motion/motion';
import { Notice } from '@/core/screen/Notice';

import { useConversationState } from '../conversation/useConversation';

/** Stands where messages will be: they are on their way, could not be loaded, or are still to be written. */
export function OpeningFace({ onRetry }: { onRetry: () => void }) {
  const { t } = useSettings();
  const history = useConversationState((state) => state.history);
  const hasMessages = useConversationState((state) => state.messages.length > 0);
  if (hasMessages) return null;
  return (
    <View style={styles.face}>
      {history === 'awaited' && <Breath />}
      {history === 'here' && <Invitation />}
      {history === 'gone' && (
        <Notice
          icon="chatbubble-ellipses-outline"
          title={t('这段对话已经不在了')}
          text={t('它可能已被删除。想问什么，可以在这里重新开始。')}
        />
      )}
      {history === 'missing' && (
        <Notice icon="cloud-offline-outline" title={t('加载失败')} text={t('请检查网络后重试')}>
          <Button kind="quiet" icon="refresh" label={t('重试')} onPress={onRetry} />
        </Notice>
      )}
    </View>
  );
}

function Invitation() {
  const { t } = useSettings();
  const [presence] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Whoever brings a question along asks it at once.
    const patience = setTimeout(() => glide(presence, 1, 600), 300);
    return () => clearTimeout(patience);
  }, [presence]);
  return (
    <Animated.View style={{ opacity: presence }}>
      <Notice
        icon="chatbubble-ellipses-outline"
        title={t('今天想聊点什么？')}
        text={t('打字、说话，或拍张照片都行')}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  face: { ...StyleSheet.absoluteFill, justifyContent: 'center', pointerEvents: 'box-none' },
});
