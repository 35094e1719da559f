import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { zh } from '@/i18n/zh';

import { ADVICE_PLACES, type AdvicePlace } from './advicePlaces';
import type { WellnessAdviceItem } from './adviceRecords';

type AdviceItemCardProps = {
  item: WellnessAdviceItem;
  place: AdvicePlace;
  isAdded: boolean;
  onAdd: (item: WellnessAdviceItem) => Promise<void>;
  onFailure: (reason: string) => void;
};

/** One practice: how it is done, and the way into the calendar. */
export function AdviceItemCard({ item, place, isAdded, onAdd, onFailure }: AdviceItemCardProps) {
  const { palette, t } = useSettings();
  const adding = useWrite(onAdd, { otherwise: zh('添加失败，请重试'), onFailure });
  const { add, added, isInRows } = ADVICE_PLACES[place];
  const { name, effectLabel, brief, practiceTime, sections, related, taboo } = item;
  return (
    <View style={[styles.card, { borderColor: palette.border }]}>
      <View style={styles.row}>
        <Text weight="700" style={styles.fill}>
          {t(name)}
        </Text>
        {!!effectLabel && (
          <View style={[styles.pill, { backgroundColor: palette.primaryLight }]}>
            <Text size="note" weight="600" tone="primaryDeep">
              {t(effectLabel)}
            </Text>
          </View>
        )}
      </View>
      <Text size="body">{t(brief)}</Text>
      <Line icon="time-outline" text={practiceTime} />
      {sections?.map(({ label, value }) => (
        <View key={label} style={isInRows && styles.section}>
          <Text size={isInRows ? 'detail' : 'note'} weight="600" tone="sub" style={isInRows && styles.label}>
            {t(label)}
          </Text>
          <Text size="detail" style={isInRows && styles.fill}>
            {t(value)}
          </Text>
        </View>
      ))}
      {!!related && <Line icon="link-outline" text={related} />}
      {!!taboo && <Line icon="warning-outline" text={t(taboo)} />}
      {isAdded ? (
        <View style={[styles.add, { backgroundColor: palette.primaryLight }]}>
          <Icon name="checkmark-circle" size={18} tone="safe" />
          <Text size="body" weight="600" tone="safe">
            {t(added)}
          </Text>
        </View>
      ) : (
        <Touch
          disabled={adding.isBusy}
          aria-busy={adding.isBusy}
          onPress={() => adding.run(item)}
          style={[styles.add, { backgroundColor: palette.primaryLight }]}
        >
          {adding.isBusy ? (
            <ActivityIndicator size="small" color={palette.primaryDeep} />
          ) : (
            <Icon name="add-circle-outline" size={18} tone="primaryDeep" />
          )}
          <Text size="body" weight="600" tone="primaryDeep">
            {t(add)}
          </Text>
        </Touch>
      )}
    </View>
  );
}

const Line = ({ icon, text }: { icon: IconName; text: string }) => (
  <View style={styles.row}>
    <Icon name={icon} size={15} tone="sub" />
    <Text size="detail" tone="sub" style={styles.fill}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 10, padding: 14, borderRadius: 16, borderWidth: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  fill: { flex: 1 },
  pill: { paddingHorizontal: 8, paddingVertical: 1, borderRadius: 9 },
  section: { flexDirection: 'row', gap: 10 },
  label: { width: 56 },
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
