import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { zh } from '@/i18n/zh';

import type { WellnessAdviceItem } from './adviceRecords';

type AdviceItemCardProps = {
  item: WellnessAdviceItem;
  isAdded: boolean;
  onAdd: (item: WellnessAdviceItem) => Promise<void>;
  onFailure: (reason: string) => void;
};

export function AdviceItemCard({ item, isAdded, onAdd, onFailure }: AdviceItemCardProps) {
  const { palette, t } = useSettings();
  const add = useWrite(onAdd, { stale: [['cultivation']], otherwise: zh('添加失败，请重试'), onFailure });
  const { name, effectLabel, brief, practiceTime, sections, related, taboo } = item;
  return (
    <View style={[styles.card, { borderColor: palette.border }]}>
      <View style={styles.row}>
        <Text weight="700" style={styles.words}>
          {name}
        </Text>
        {!!effectLabel && (
          <View style={[styles.pill, { backgroundColor: palette.primaryLight }]}>
            <Text size={12} weight="600" tone="primaryDeep">
              {effectLabel}
            </Text>
          </View>
        )}
      </View>
      <Text size={14}>{brief}</Text>
      <Line icon="time-outline" text={practiceTime} />
      {sections?.map(({ label, value }) => (
        <View key={label}>
          <Text size={12} weight="600" tone="sub">
            {label}
          </Text>
          <Text size={13}>{value}</Text>
        </View>
      ))}
      <Line icon="link-outline" text={related} />
      <Line icon="warning-outline" text={taboo} />
      <Touch
        disabled={isAdded || add.isBusy}
        aria-busy={add.isBusy}
        onPress={() => add.run(item)}
        style={[styles.add, { backgroundColor: palette.primaryLight }]}
      >
        {add.isBusy ? (
          <ActivityIndicator size="small" color={palette.primary} />
        ) : (
          <Icon
            name={isAdded ? 'checkmark-circle' : 'add'}
            size={17}
            tone={isAdded ? 'success' : 'primaryDeep'}
          />
        )}
        <Text size={14} weight="600" tone="primaryDeep">
          {t(isAdded ? '已加入日历' : '加入养生日历')}
        </Text>
      </Touch>
    </View>
  );
}

const Line = ({ icon, text }: { icon: IconName; text?: string }) => (
  <View style={styles.row}>
    <Icon name={icon} size={15} tone="sub" />
    <Text size={13} tone="sub" style={styles.words}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 8, padding: 14, borderRadius: 16, borderWidth: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flex: 1 },
  pill: { paddingHorizontal: 8, paddingVertical: 1, borderRadius: 9 },
  add: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    marginTop: 4,
    borderRadius: 22,
  },
});
