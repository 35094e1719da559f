import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Choices, toggled } from '@/core/form/Choices';
import { Field } from '@/core/form/Field';
import { PickField } from '@/core/form/PickField';
import { useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import type { FamilyDiseaseEntry, FamilyHistory } from '@/core/profiles/healthHistory';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { ChipGrid, EntryCard, HistorySection, OfferedHead } from './editorParts';
import { replaced, without } from './entries';
import { RecordEditor } from './RecordEditor';

const FAMILY_DISEASES = zh([
  '高血压',
  '脑卒中',
  '冠心病',
  '糖尿病',
  '心力衰竭',
  '外周血管病',
  '痛风',
  '骨质疏松',
  '慢性肾脏病',
  '恶性肿瘤',
  '风湿',
  '精神疾病',
]);

const BLOOD_RELATIONS = zh([
  '父亲',
  '母亲',
  '兄弟',
  '姐妹',
  '祖父',
  '祖母',
  '外祖父',
  '外祖母',
  '叔伯',
  '姑姨',
]);

/** What illnesses run in the family. */
export function HealthFamilyScreen() {
  const { t } = useSettings();
  const { memberId, memberName } = useSafeSearchParams<'/life-archive-health-family'>();
  return (
    <RecordEditor
      kind="family"
      memberId={memberId}
      title={t('编辑家族病史')}
      subtitle={
        memberName
          ? tpl(t, '正在编辑「{name}」的家族史', { name: memberName })
          : t('完善您的健康史信息，以获得专属健康建议')
      }
      refuse={incompleteDisease}
    >
      {({ values: { hasFamilyDisease, familyDiseaseList, customFamilyDiseases }, change }) => (
        <>
          <View style={styles.head}>
            <Icon name="people-outline" tone="primary" />
            <Text role="heading" size="heading" weight="700">
              {t('家族史')}
            </Text>
          </View>
          <HistorySection
            title={t('家族疾病')}
            value={hasFamilyDisease}
            onValueChange={(value) => change({ hasFamilyDisease: value })}
          >
            <OfferedHead
              title={t('常见疾病')}
              addLabel={t('新增其他疾病')}
              onAdd={() =>
                change({ customFamilyDiseases: [...customFamilyDiseases, { name: '', relation: '' }] })
              }
            />
            <ChipGrid
              label={t('常见疾病')}
              options={FAMILY_DISEASES}
              selected={familyDiseaseList}
              onToggle={(disease) => change({ familyDiseaseList: toggled(familyDiseaseList, disease) })}
            />
            {customFamilyDiseases.map((entry, index) => (
              <CustomFamilyDiseaseCard
                key={index}
                title={tpl(t, '家族疾病{n}', { n: index + 1 })}
                item={entry}
                onUpdate={(item) =>
                  change({ customFamilyDiseases: replaced(customFamilyDiseases, index, item) })
                }
                onDelete={() => change({ customFamilyDiseases: without(customFamilyDiseases, index) })}
              />
            ))}
          </HistorySection>
        </>
      )}
    </RecordEditor>
  );
}

function incompleteDisease({ customFamilyDiseases }: FamilyHistory): string | undefined {
  const isComplete = customFamilyDiseases.every(
    ({ name, relation }) => String(name ?? '').trim() && relation,
  );
  return isComplete ? undefined : zh('请完善自定义疾病的名称与关系，或删除未填写的条目');
}

type CustomFamilyDiseaseCardProps = {
  title: string;
  item: FamilyDiseaseEntry;
  onUpdate: (item: FamilyDiseaseEntry) => void;
  onDelete: () => void;
};

function CustomFamilyDiseaseCard({ title, item, onUpdate, onDelete }: CustomFamilyDiseaseCardProps) {
  const { t } = useSettings();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <EntryCard title={title} onDelete={onDelete}>
      <Field
        required
        label={t('疾病名称')}
        placeholder={t('请输入')}
        value={item.name}
        onChangeText={(name) => onUpdate({ ...item, name })}
      />
      <PickField
        required
        label={t('关系')}
        value={t(item.relation)}
        icon={isOpen ? 'chevron-down' : 'chevron-forward'}
        onPress={() => setIsOpen(!isOpen)}
      />
      {isOpen && (
        <Choices
          label={t('关系')}
          options={BLOOD_RELATIONS}
          nameOf={t}
          isChosen={(relation) => relation === item.relation}
          onChoose={(relation) => {
            onUpdate({ ...item, relation });
            setIsOpen(false);
          }}
        />
      )}
    </EntryCard>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 4 },
});
