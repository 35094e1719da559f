import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { showAlert } from '@/core/dialogs/showAlert';
import { useForm } from '@/core/form/useForm';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { KeyboardAwareScrollView } from '@/core/screen/keyboard';
import { Loaded } from '@/core/screen/Loaded';
import { page } from '@/core/screen/page';
import { Screen } from '@/core/screen/Screen';
import { PageHeader } from '@/core/screen/settingsKit';
import { Text } from '@/core/screen/Text';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { zh } from '@/i18n/zh';

import {
  saveHealthRecord,
  useHealthRecord,
  type HealthRecordKind,
  type HealthRecords,
} from './healthRecords';

type Form<Values> = { values: Values; change: (fields: Partial<Values>) => void };

type RecordEditorProps<K extends HealthRecordKind> = {
  kind: K;
  memberId?: string;
  title: string;
  subtitle: string;
  /** What is said once it is saved. */
  saved?: string;
  /** Stands in a field that is still empty, and is saved with the others. */
  suggested?: Partial<HealthRecords[K]>;
  /** Why the form cannot be saved yet. */
  refuse?: (values: HealthRecords[K]) => string | undefined;
  children: (form: Form<HealthRecords[K]>) => ReactNode;
};

/** The page on which one health record is read and rewritten. There is a form only once the record has been loaded. */
export function RecordEditor<K extends HealthRecordKind>(props: RecordEditorProps<K>) {
  const { kind, memberId, title, subtitle } = props;
  const loaded = useHealthRecord(kind, memberId);
  return (
    <Screen safeAreaEdges={['top', 'left', 'right']} scrollable>
      <PageHeader title={title} />
      <Text size={13} tone="sub" style={styles.subtitle}>
        {subtitle}
      </Text>
      <Loaded resource={loaded}>
        {({ record }) => <RecordForm key={memberId ?? 'self'} {...props} record={record} />}
      </Loaded>
    </Screen>
  );
}

function RecordForm<K extends HealthRecordKind>({
  kind,
  memberId,
  record,
  saved = zh('保存成功'),
  suggested = {},
  refuse,
  children,
}: RecordEditorProps<K> & { record: HealthRecords[K] }) {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  const { bottom } = useSafeAreaInsets();
  const { values, changes, change } = useForm<HealthRecords[K]>({ ...record, ...suggested });
  const tell = (reason: string) => showAlert(t('提示'), t(reason));
  const save = useWrite(
    async (now: Partial<HealthRecords[K]>) => {
      await saveHealthRecord(kind, now, memberId);
      tell(saved);
      router.back();
    },
    { otherwise: zh('保存失败'), onFailure: tell },
  );

  const handleSave = () => {
    const reason = refuse?.(values);
    if (reason) tell(reason);
    else void save.run({ ...suggested, ...changes });
  };

  const bar = { backgroundColor: palette.card, borderColor: palette.border };
  return (
    <>
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={page.column}
      >
        {children({ values, change })}
      </KeyboardAwareScrollView>
      <View style={[styles.bar, bar, { paddingBottom: Math.max(12, bottom) }]}>
        <View style={styles.button}>
          <Button label={t(save.isBusy ? '保存中…' : '保存')} disabled={save.isBusy} onPress={handleSave} />
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  subtitle: { textAlign: 'center', paddingHorizontal: 24, paddingBottom: 10 },
  bar: { paddingTop: 12, paddingHorizontal: 18, borderTopWidth: StyleSheet.hairlineWidth },
  button: { width: '100%', maxWidth: CONTENT_MAX_W - 36, alignSelf: 'center' },
});
