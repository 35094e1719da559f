import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

import { useVirozaCall } from '../virozaCall';
import { HAS_WINDOW } from '../virozaContext';

type ExitSheetProps = { open: boolean; onClose: () => void; onLeave: () => void };

/** Whoever leaves the mirror may take it along. */
export function ExitSheet({ open, onClose, onLeave }: ExitSheetProps) {
  const { t } = useSettings();
  const { minimize, endCall } = useVirozaCall();
  const leaving = (how: () => void) => () => {
    onClose();
    how();
    onLeave();
  };
  return (
    <Sheet open={open} title={t('离开radu')} onClose={onClose}>
      {HAS_WINDOW && (
        <>
          <Text size="body" tone="sub">
            {t('可选择收起为悬浮窗继续问诊，或结束本次问诊')}
          </Text>
          <Choice
            icon="contract-outline"
            title={t('收起为悬浮窗')}
            text={t('魔镜继续聆听，可随时点回来')}
            onPress={leaving(minimize)}
          />
        </>
      )}
      <Choice
        icon="power-outline"
        title={t('结束本次问诊')}
        text={t('关闭镜头与聆听，回到上一页')}
        isLast
        onPress={leaving(endCall)}
      />
      <Button kind="quiet" label={t('继续问诊')} onPress={onClose} />
    </Sheet>
  );
}

type ChoiceProps = { icon: IconName; title: string; text: string; isLast?: boolean; onPress: () => void };

function Choice({ icon, title, text, isLast, onPress }: ChoiceProps) {
  const { palette } = useSettings();
  return (
    <Touch onPress={onPress} style={[styles.choice, { borderColor: palette.border }]}>
      <Icon name={icon} size={22} tone={isLast ? 'danger' : 'primary'} />
      <View style={styles.words}>
        <Text weight="600" tone={isLast ? 'danger' : 'text'}>
          {title}
        </Text>
        <Text size="detail" tone="sub">
          {text}
        </Text>
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  choice: {
    minHeight: 68,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 18,
    borderWidth: 1,
  },
  words: { flex: 1 },
});
