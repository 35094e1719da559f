import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { BarButton } from '@/core/composer/BarButton';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { WHITE } from '@/core/theme/tokens';

import { stopAnswer } from '../conversation/answering';
import { useConversation, useConversationState, useIsAnswering } from '../conversation/useConversation';

type SendButtonsProps = {
  canSend: boolean;
  isPanelShown: boolean;
  onSend: () => void;
  onPanel: (isOpen: boolean) => void;
};

/** What can be done now: end the answer, send, or add something. */
export function SendButtons({ canSend, isPanelShown, onSend, onPanel }: SendButtonsProps) {
  const { palette, t } = useSettings();
  const isAnswering = useIsAnswering();
  const isMirrorReplying = useConversationState((state) => state.isMirrorReplying);
  if (isMirrorReplying && !isAnswering) {
    return (
      <View style={styles.waiting}>
        <ActivityIndicator size="small" color={palette.primary} />
      </View>
    );
  }
  return (
    <>
      {isAnswering && <StopButton />}
      {canSend && (
        <BarButton label={t('发送')} isFilled onPress={onSend}>
          <Icon name="arrow-up" size={20} color={WHITE} />
        </BarButton>
      )}
      {!canSend && !isAnswering && (
        <BarButton label={t('更多')} onPress={() => onPanel(!isPanelShown)}>
          <Icon name={isPanelShown ? 'close' : 'add'} size={26} />
        </BarButton>
      )}
    </>
  );
}

/** It takes the place of the button that sends: the second half of a double tap is not meant for it. */
const DOUBLE_TAP_MS = 500;

function StopButton() {
  const { t } = useSettings();
  const conversation = useConversation();
  const [since] = useState(Date.now);
  const stop = () => {
    if (Date.now() - since > DOUBLE_TAP_MS) stopAnswer(conversation);
  };
  return (
    <BarButton label={t('停止生成')} onPress={stop}>
      <Icon name="stop-circle-outline" size={28} tone="primary" />
    </BarButton>
  );
}

const styles = StyleSheet.create({
  waiting: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
