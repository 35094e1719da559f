/*
 * Shows the question that comes before a task is removed, with room for a failure message and a
 * busy state. It keeps no state and makes no request: the parent passes in visibility, progress
 * and error, and gets cancel and confirm back. The head and the error line are exported so that
 * other dialogs can look the same.
 */
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Announced } from '@/core/screen/Announced';
import { Button } from '@/core/screen/Button';
import { ButtonRow } from '@/core/screen/ButtonRow';
import { Dialog } from '@/core/screen/Dialog';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { hexToRgba } from '@/core/theme/skins';
import { tpl } from '@/i18n/tpl';

/**
 * The error is a source text that has not been translated yet, since DialogError passes it through
 * t.
 */
type RemoveConfirmModalProps = {
  visible: boolean;
  taskName: string;
  removing: boolean;
  error?: string;
  onCancel: () => void;
  onConfirm: () => void;
};

export function RemoveConfirmModal({
  visible,
  taskName,
  removing,
  error,
  onCancel,
  onConfirm,
}: RemoveConfirmModalProps) {
  const { t } = useSettings();
  // While the removal runs, onClose is withheld and the cancel button is disabled, so neither can
  // dismiss the dialog before the outcome is known.
  return (
    <Dialog open={visible} label={t('移除计划')} onClose={removing ? undefined : onCancel}>
      <DialogHead icon="trash-outline" title={t('移除计划')} />
      <Text size="body" tone="sub" style={styles.centred}>
        {tpl(t, '确定将「{task}」从养生日历计划中移除吗？\n已产生的印记记录将一并清除。', { task: taskName })}
      </Text>
      <DialogError text={error} />
      <ButtonRow>
        <Button kind="quiet" label={t('取消')} disabled={removing} onPress={onCancel} />
        <Button kind="danger" label={t('移除')} busy={removing} onPress={onConfirm} />
      </ButtonRow>
    </Dialog>
  );
}

/** What is about to go, under a red sign. */
export function DialogHead({ icon, title }: { icon: IconName; title: string }) {
  // The disc behind the icon is the danger colour at 12 percent opacity, so it follows the
  // palette.
  const { palette } = useSettings();
  return (
    <View style={styles.head}>
      <View style={[styles.seal, { backgroundColor: hexToRgba(palette.danger, 0.12) }]}>
        <Icon name={icon} size={24} tone="danger" />
      </View>
      <Text role="heading" size="heading" weight="700">
        {title}
      </Text>
    </View>
  );
}

export function DialogError({ text }: { text?: string }) {
  const { t } = useSettings();
  // Both undefined and an empty text turn into false, which React renders as nothing, so callers
  // can pass their error without a check.
  return (
    !!text && (
      <Announced size="detail" tone="danger" style={styles.centred}>
        {t(text)}
      </Announced>
    )
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 12 },
  seal: { width: 56, height: 56, borderRadius: 28, alignItems: 'center', justifyContent: 'center' },
  centred: { textAlign: 'center' },
});
