import { Field } from '@/core/form/Field';
import { toggled } from '@/core/form/Choices';
import { useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import type { CustomHistoryEntry, MedicationEntry, PastHistory } from '@/core/profiles/healthHistory';
import {
  ALLERGIES,
  COMMON_DISEASES,
  INFANCY,
  NO_MEDICINE,
  SURGERIES,
  type PastPart,
} from '@/core/profiles/pastOptions';
import { Further } from '@/core/screen/frame/Further';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { ChipGrid, EntryCard, HistorySection, OfferedHead } from './editorParts';
import { replaced, without } from './entries';
import { RecordEditor } from './RecordEditor';

type PartProps = { values: PastHistory; change: (fields: Partial<PastHistory>) => void };

/** Allergies, illnesses, operations, medicines and what happened in the first years. */
export function HealthPastScreen() {
  const { t } = useSettings();
  const { memberId, memberName } = useSafeSearchParams<'/life-archive-health-past'>();
  return (
    <RecordEditor
      kind="past"
      memberId={memberId}
      title={t('编辑既往史')}
      subtitle={
        memberName
          ? tpl(t, '正在编辑「{name}」的既往史', { name: memberName })
          : t('完善您的健康史信息，以获得专属健康建议')
      }
      refuse={unnamedEntry}
    >
      {(form) => (
        <>
          <OfferedPart {...form} part={ALLERGIES} />
          <OfferedPart {...form} part={COMMON_DISEASES} />
          <Further>
            <OfferedPart {...form} part={SURGERIES} />
            <Medication {...form} />
            <OfferedPart {...form} part={INFANCY} />
          </Further>
        </>
      )}
    </RecordEditor>
  );
}

/** Also what stands in a part that was set to "none" is kept, and needs its name. */
export function unnamedEntry(record: PastHistory): string | undefined {
  const { customAllergies, customDiseases, customSurgeries, customInfancies, medicationList } = record;
  const entries = [
    ...customAllergies,
    ...customDiseases,
    ...customSurgeries,
    ...customInfancies,
    ...medicationList,
  ];
  const isComplete = entries.every(({ name }) => String(name ?? '').trim());
  return isComplete ? undefined : zh('请完善自定义条目的名称，或删除未填写的条目');
}

function OfferedPart({ values, change, part }: PartProps & { part: PastPart }) {
  const { t } = useSettings();
  const { has, heading, picks, entries, nameLabel, dateLabel, isDateOptional } = part;
  const written = values[entries];
  return (
    <HistorySection
      title={t(part.title)}
      value={values[has]}
      onValueChange={(value) => change({ [has]: value })}
    >
      <OfferedHead
        title={t(heading)}
        addLabel={t(part.addLabel)}
        onAdd={() => change({ [entries]: [...written, { name: '', date: '' }] })}
      />
      <ChipGrid
        label={t(heading)}
        options={part.options}
        selected={values[picks]}
        onToggle={(option) => change({ [picks]: toggled(values[picks], option) })}
      />
      {written.map((entry, index) => (
        <CustomItemCard
          key={index}
          title={tpl(t, part.entryTitle, { n: index + 1 })}
          item={entry}
          fields={{ namePlaceholder: nameLabel, datePlaceholder: dateLabel, isDateOptional }}
          onUpdate={(item) => change({ [entries]: replaced(written, index, item) })}
          onDelete={() => change({ [entries]: without(written, index) })}
        />
      ))}
    </HistorySection>
  );
}

type CustomItemCardProps = {
  title: string;
  item: CustomHistoryEntry;
  onUpdate: (item: CustomHistoryEntry) => void;
  onDelete: () => void;
  fields: { namePlaceholder: string; datePlaceholder: string; isDateOptional?: boolean };
};

function CustomItemCard({ title, item, onUpdate, onDelete, fields }: CustomItemCardProps) {
  const { t } = useSettings();
  return (
    <EntryCard title={title} onDelete={onDelete}>
      <Field
        required
        label={t(fields.namePlaceholder)}
        placeholder={t('请输入')}
        value={item.name}
        onChangeText={(name) => onUpdate({ ...item, name })}
      />
      <Field
        required={!fields.isDateOptional}
        label={t(fields.datePlaceholder)}
        placeholder={t('如 2020年3月')}
        value={item.date}
        onChangeText={(date) => onUpdate({ ...item, date })}
      />
    </EntryCard>
  );
}

function Medication({ values: { hasMedication, medicationList }, change }: PartProps) {
  const { t } = useSettings();
  return (
    <HistorySection
      title={t('用药史')}
      value={hasMedication}
      onValueChange={(value) => change({ hasMedication: value })}
    >
      <OfferedHead
        title={t('其他药品')}
        addLabel={t('新增其他药品')}
        onAdd={() => change({ medicationList: [...medicationList, NO_MEDICINE] })}
      />
      {medicationList.map((entry, index) => (
        <MedicationCard
          key={index}
          title={tpl(t, '药品{n}', { n: index + 1 })}
          item={entry}
          onUpdate={(item) => change({ medicationList: replaced(medicationList, index, item) })}
          onDelete={() => change({ medicationList: without(medicationList, index) })}
        />
      ))}
    </HistorySection>
  );
}

const MEDICATION_FIELDS: readonly { field: keyof MedicationEntry; label: string; placeholder: string }[] = zh(
  [
    { field: 'name', label: '药品名称', placeholder: '请输入' },
    { field: 'frequency', label: '使用频率', placeholder: '如 每日一次' },
    { field: 'dosage', label: '单次使用剂量', placeholder: '如 1片' },
    { field: 'startDate', label: '用药开始时间', placeholder: '如 2020年1月' },
    { field: 'endDate', label: '用药结束时间', placeholder: '如 2021年6月' },
  ],
);

type MedicationCardProps = {
  title: string;
  item: MedicationEntry;
  onUpdate: (item: MedicationEntry) => void;
  onDelete: () => void;
};

function MedicationCard({ title, item, onUpdate, onDelete }: MedicationCardProps) {
  const { t } = useSettings();
  return (
    <EntryCard title={title} onDelete={onDelete}>
      {MEDICATION_FIELDS.map(({ field, label, placeholder }) => (
        <Field
          key={field}
          required={field === 'name'}
          label={t(label)}
          placeholder={t(placeholder)}
          value={item[field]}
          onChangeText={(text) => onUpdate({ ...item, [field]: text })}
        />
      ))}
    </EntryCard>
  );
}
