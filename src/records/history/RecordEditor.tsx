import type { ReactNode } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { useAskBeforeLeaving, useForm } from '@/core/form/useForm';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import type { HealthRecordKind, HealthRecords } from '@/core/profiles/healthHistory';
import { saveHealthRecord, useHealthRecord } from '@/core/profiles/healthRecords';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { FootBar, FootShare } from '@/core/screen/frame/FootBar';
import { KeyboardAwareScrollView } from '@/core/screen/frame/keyboard';
import { Loaded } from '@/core/screen/Loaded';
import { page } from '@/core/screen/page';
import { HeaderLine, PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { zh } from '@/i18n/zh';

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
      <HeaderLine>{subtitle}</HeaderLine>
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
  suggested,
  refuse,
  children,
}: RecordEditorProps<K> & { record: HealthRecords[K] }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const form = useForm<HealthRecords[K]>(record, suggested);
  const { values, edits, change } = form;
  const letGo = useAskBeforeLeaving(form);
  const tell = (reason: string) => showAlert(t('提示'), t(reason));
  const save = useWrite(
    async () => {
      await saveHealthRecord(kind, edits, memberId);
      tell(saved);
      letGo();
      router.back();
    },
    { otherwise: zh('保存失败'), onFailure: tell },
  );

  const handleSave = () => {
    const reason = refuse?.(values);
    if (reason) tell(reason);
    else void save.run();
  };

  return (
    <>
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={page.column}
      >
        {children({ values, change })}
      </KeyboardAwareScrollView>
      <FootBar>
        <FootShare>
          <Button label={t(save.isBusy ? '保存中…' : '保存')} disabled={save.isBusy} onPress={handleSave} />
        </FootShare>
      </FootBar>
    </>
  );
}
