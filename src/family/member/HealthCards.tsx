import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import type { HealthRecordKind, HealthRecords } from '@/core/profiles/healthHistory';
import { healthRecordOf, type HealthRecord } from '@/core/profiles/healthRecords';
import { useResource, type Resource } from '@/core/requests/useResource';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Pane } from '@/core/screen/Pane';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

import { habitFor, summarize } from './summarize';

type HealthCardsProps = { memberId?: string; memberName: string };

/** What is kept of a relative's health, in a line each, with the ways to where it is written. */
export function HealthCards({ memberId, memberName }: HealthCardsProps) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const isAsked = { enabled: !!memberId };
  const past = useResource(healthRecordOf('past', memberId), isAsked);
  const personal = useResource(healthRecordOf('personal', memberId), isAsked);
  const family = useResource(healthRecordOf('family', memberId), isAsked);

  /** What could not be loaded is unknown. */
  function line<K extends HealthRecordKind>(
    { data }: Resource<HealthRecord<K>>,
    say: (record: HealthRecords[K]) => string,
  ): string {
    if (!memberId) return t('未填写');
    return data ? say(data.record) : '--';
  }
  const inPast = (flag: string, ...lists: string[]) =>
    line(past, (record) => summarize(record, flag, lists, t));

  const whose = { memberId, memberName };
  return (
    <>
      <HealthCard
        icon="medkit-outline"
        title={t('既往史')}
        editText={t('编辑')}
        onEdit={router.to('/life-archive-health-past', whose)}
        items={[
          { label: t('过敏史'), value: inPast('hasAllergy', 'allergySources', 'customAllergies') },
          { label: t('疾病史'), value: inPast('hasDisease', 'diseaseList', 'customDiseases') },
          { label: t('手术史'), value: inPast('hasSurgery', 'surgeryList', 'customSurgeries') },
          { label: t('用药史'), value: inPast('hasMedication', 'medicationList') },
        ]}
      />
      <HealthCard
        icon="person-outline"
        title={t('个人史')}
        editText={t('编辑')}
        onEdit={router.to('/life-archive-health-personal', whose)}
        items={[
          {
            label: t('饮酒史'),
            value: line(personal, ({ hasDrinking: has, drinkingYears: years }) =>
              habitFor({ has, years }, t),
            ),
          },
          {
            label: t('吸烟史'),
            value: line(personal, ({ hasSmoking: has, smokingYears: years }) => habitFor({ has, years }, t)),
          },
        ]}
      />
      <HealthCard
        icon="people-outline"
        title={t('家族史')}
        editText={t('编辑')}
        onEdit={router.to('/life-archive-health-family', whose)}
        items={[
          {
            label: t('家族疾病'),
            value: line(family, (record) =>
              summarize(record, 'hasFamilyDisease', ['familyDiseaseList', 'customFamilyDiseases'], t),
            ),
          },
        ]}
      />
    </>
  );
}

export type HealthCardProps = {
  title: string;
  icon: IconName;
  items: readonly { label: string; value: string }[];
  onEdit: () => void;
  editText: string;
  /** Of a value. */
  lines?: number;
};

export function HealthCard({ title, icon, items, onEdit, editText, lines = 1 }: HealthCardProps) {
  const { palette } = useSettings();
  return (
    <Pane>
      <View>
        <Touch onPress={onEdit} style={styles.row}>
          <Icon name={icon} tone="primary" />
          <Text weight="700" style={styles.fill}>
            {title}
          </Text>
          <Text size="detail" weight="600" tone="primaryDeep">
            {editText}
          </Text>
          <Icon name="chevron-forward" size={14} tone="primaryDeep" />
        </Touch>
        {items.map(({ label, value }) => (
          <Touch
            key={label}
            onPress={onEdit}
            style={[styles.row, styles.ruled, { borderColor: palette.border }]}
          >
            <Text size="body" tone="sub">
              {label}
            </Text>
            <Text size="body" numberOfLines={lines} style={[styles.fill, styles.value]}>
              {value}
            </Text>
            <Icon name="chevron-forward" size={14} tone="dim" />
          </Touch>
        ))}
      </View>
    </Pane>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 46, flexDirection: 'row', alignItems: 'center', gap: 10 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth },
  fill: { flex: 1 },
  value: { textAlign: 'right' },
});
