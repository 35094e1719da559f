import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { TextBox } from '@/core/form/TextBox';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Sheet } from '@/core/screen/Sheet';
import { tg } from '@/i18n/translate';

import type { TextRow } from './profileRows';

type FieldSheetProps = {
  row: TextRow | undefined;
  value: string;
  onClose: () => void;
  /** Resolves to whether it was saved. */
  onSave: (row: TextRow, value: string) => Promise<boolean>;
};

/** One text of the card, saved by itself. */
export function FieldSheet({ row, value, onClose, onSave }: FieldSheetProps) {
  const { t } = useSettings();
  return (
    <Sheet isHeld open={!!row} title={t(row?.label ?? '')} onClose={onClose}>
      {row && <FieldEditor key={row.field} {...{ row, value, onClose, onSave }} />}
    </Sheet>
  );
}

function FieldEditor({ row, value, onClose, onSave }: FieldSheetProps & { row: TextRow }) {
  const { t } = useSettings();
  const [text, setText] = useState(value);
  const { hint, placeholder, length, mayBeEmpty } = row;

  const save = async () => {
    const trimmed = text.trim();
    if (!trimmed && !mayBeEmpty) showAlert(tg('提示'), tg('内容不能为空'));
    else if (await onSave(row, trimmed)) onClose();
  };

  return (
    <>
      <TextBox
        autoFocus
        aria-label={t(row.label)}
        placeholder={t(hint ?? placeholder)}
        value={text}
        maxLength={length}
        onChangeText={setText}
      />
      <View style={styles.actions}>
        <View style={styles.action}>
          <Button kind="quiet" label={t('取消')} onPress={onClose} />
        </View>
        <View style={styles.action}>
          <Button label={t('保存')} onPress={save} />
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', gap: 12, marginTop: 8 },
  action: { flex: 1 },
});
