import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import type { CustomTaskInput } from '@/cultivation/customTasks';
import { inReadersClock } from '@/i18n/timeOfDay';

type PlanTaskRowProps = {
  task: CustomTaskInput;
  isChosen: boolean;
  /** The calendar has one of this name. */
  isKnown: boolean;
  onToggle: () => void;
};

export function PlanTaskRow({ task, isChosen, isKnown, onToggle }: PlanTaskRowProps) {
  const { palette, t } = useSettings();
  const { taskName, taskBrief, taskType, practiceTime, steps } = task;
  const look = isChosen
    ? { backgroundColor: palette.primaryLight, borderColor: palette.primary }
    : { backgroundColor: palette.card, borderColor: palette.border };
  return (
    <Touch role="checkbox" aria-checked={isChosen} onPress={onToggle} style={[styles.row, look]}>
      <Icon name={isChosen ? 'checkbox' : 'square-outline'} size={21} tone={isChosen ? 'primary' : 'dim'} />
      <View style={styles.words}>
        <View style={styles.head}>
          <Text weight="600">{taskName}</Text>
          {!!taskType && <Tag text={t(taskType)} />}
          {isKnown && <Tag text={t('计划中已有')} />}
          {!!practiceTime && (
            <Text size="note" tone="sub">
              {inReadersClock(t(practiceTime))}
            </Text>
          )}
        </View>
        {!!taskBrief && (
          <Text size="detail" tone="sub" numberOfLines={2}>
            {taskBrief}
          </Text>
        )}
        {steps?.map((step, index) => (
          <Text key={index} size="detail" numberOfLines={2}>
            {`${index + 1}. ${step}`}
          </Text>
        ))}
      </View>
    </Touch>
  );
}

function Tag({ text }: { text: string }) {
  const { palette } = useSettings();
  return (
    <View style={[styles.tag, { backgroundColor: palette.primaryLight }]}>
      <Text size="mark" weight="600" tone="primaryDeep">
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, padding: 14, borderRadius: 16, borderWidth: 1 },
  words: { flex: 1, gap: 3 },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 7, rowGap: 3 },
  tag: { paddingHorizontal: 7, paddingVertical: 1, borderRadius: 7 },
});
