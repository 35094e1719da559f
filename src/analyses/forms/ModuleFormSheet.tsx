import type { ReactNode } from 'react';

import { agreedToEdits } from '@/core/consent/agreed';
import { showAlert } from '@/core/dialogs/showAlert';
import { saveEdits } from '@/core/form/edits';
import { useForm } from '@/core/form/useForm';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { ButtonRow } from '@/core/screen/ButtonRow';
import type { IconName } from '@/core/screen/Icon';
import { Loaded } from '@/core/screen/Loaded';
import { Sheet, SheetContent, SheetFoot } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { zh } from '@/i18n/zh';

export type ModuleFormSheetProps = { visible: boolean; onClose: () => void };

type Texts = Record<string, string | string[]>;

type Form<Values> = { values: Values; change: (fields: Partial<Values>) => void };

type ModuleFormProps<Values extends Texts> = ModuleFormSheetProps & {
  title: string;
  icon: IconName;
  /** What the data are good for. */
  tip: string;
  /** Where they are kept below the archive's address. */
  kind: 'genetic' | 'dwelling' | 'diet';
  empty: Values;
  /** Why the trimmed values cannot be sent: a source text. */
  wrongOf: (values: Values) => string | undefined;
  /** Said once they are kept. */
  saved: string;
  children: (form: Form<Values>) => ReactNode;
};

type Kept = Record<string, unknown> & { source?: string };

const keptOf = (kind: string) =>
  ownResource(['life-archive', kind], () => callServer<Kept | null>(`life-archive/${kind}`));

/** Lets the user tell what a module of the archive is judged by. Each time it opens it begins with what is kept. */
export function ModuleFormSheet<Values extends Texts>({ visible, ...form }: ModuleFormProps<Values>) {
  return (
    <Sheet hasFoot isHeld open={visible} icon={form.icon} title={form.title} onClose={form.onClose}>
      <KeptForm {...form} />
    </Sheet>
  );
}

type FormProps<Values extends Texts> = Omit<ModuleFormProps<Values>, 'visible'>;

function KeptForm<Values extends Texts>(form: FormProps<Values>) {
  const kept = useResource(keptOf(form.kind));
  return <Loaded resource={kept}>{(record) => <FormBody {...form} record={record} />}</Loaded>;
}

/** The kept values, as far as the user has entered them, with a place for each. */
function valuesOf<Values extends Texts>(empty: Values, record: Kept | null): Values {
  if (record?.source !== 'user') return empty;
  const values = Object.entries(empty).map(([key, none]) => {
    const value = record[key];
    const isAlike = typeof value === typeof none && Array.isArray(value) === Array.isArray(none);
    return [key, isAlike ? value : none];
  });
  return Object.fromEntries(values) as Values;
}

function trimmed<Values extends Texts>(values: Values): Values {
  const all = Object.entries(values).map(([key, value]) => [
    key,
    typeof value === 'string' ? value.trim() : value,
  ]);
  return Object.fromEntries(all) as Values;
}

function FormBody<Values extends Texts>({
  tip,
  kind,
  empty,
  record,
  wrongOf,
  saved,
  onClose,
  children,
}: FormProps<Values> & { record: Kept | null }) {
  const { t } = useSettings();
  const { values, edits, change } = useForm(valuesOf(empty, record));
  const save = useWrite(
    async () => {
      const changed = { ...edits, after: trimmed(values) };
      if (kind === 'genetic') await agreedToEdits(changed);
      await saveEdits(
        changed,
        async () => valuesOf(empty, await keptOf(kind).load()),
        ({ before, after }) => callServer(`life-archive/${kind}`, { body: { ...after, before } }),
      );
      onClose();
      showAlert(t('保存成功'), saved);
    },
    {
      // Its page, the cards of the archive that tell of it, and the calendar, which keeps to it.
      stale: [['life-archive'], ['archive-section'], ['cultivation']],
      otherwise: zh('保存失败'),
      onFailure: (reason) => showAlert(t('保存失败'), t(reason)),
    },
  );
  const submit = () => {
    const wrong = wrongOf(trimmed(values));
    if (wrong) showAlert(t('提示'), t(wrong));
    else void save.run();
  };
  return (
    <>
      <SheetContent>
        <Text size="detail" tone="sub">
          {tip}
        </Text>
        {children({ values, change })}
      </SheetContent>
      <SheetFoot>
        <ButtonRow>
          <Button kind="quiet" label={t('取消')} disabled={save.isBusy} onPress={onClose} />
          <Button label={t('保存')} busy={save.isBusy} onPress={submit} />
        </ButtonRow>
      </SheetFoot>
    </>
  );
}
