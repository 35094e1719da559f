import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { useRoomForWords, WORDS_ROW } from '@/core/screen/text/useRoomForWords';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';

type DisclosurePageProps = {
  title: string;
  icon: IconName;
  intro: string;
  promise: { icon: IconName; title: string; lines: readonly string[] };
  updated: string;
  children: ReactNode;
};

/** A list that the law asks for. */
export function DisclosurePage({ title, icon, intro, promise, updated, children }: DisclosurePageProps) {
  const { t, palette } = useSettings();
  return (
    <Screen>
      <PageHeader title={t(title)} />
      <ScrollView contentContainerStyle={styles.page}>
        <View style={[styles.box, styles.intro, { backgroundColor: palette.primaryLight }]}>
          <Icon name={icon} size={22} tone="primaryDeep" />
          <Text size="detail" style={styles.fill}>
            {t(intro)}
          </Text>
        </View>
        {children}
        <View style={[styles.box, { backgroundColor: hexToRgba(palette.safe, 0.1) }]}>
          <View style={styles.head}>
            <Icon name={promise.icon} tone="safe" />
            <Text weight="700" style={styles.fill}>
              {t(promise.title)}
            </Text>
          </View>
          {promise.lines.map((line) => (
            <Text key={line} size="detail" tone="sub">
              {`· ${t(line)}`}
            </Text>
          ))}
        </View>
        <Text size="note" tone="sub" style={styles.updated}>
          {t(updated)}
        </Text>
      </ScrollView>
    </Screen>
  );
}

type DisclosureCardProps = {
  icon: IconName;
  title: string;
  note?: string;
  badge?: string;
  children: ReactNode;
};

export function DisclosureCard({ icon, title, note, badge, children }: DisclosureCardProps) {
  const { palette } = useSettings();
  const words = useRoomForWords();
  return (
    <View style={[styles.box, styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
      <View style={styles.head}>
        <View style={[styles.tile, { backgroundColor: palette.primaryLight }]}>
          <Icon name={icon} size={18} tone="primaryDeep" />
        </View>
        <View style={words}>
          <Text weight="700">{title}</Text>
          {note && (
            <Text size="note" tone="sub">
              {note}
            </Text>
          )}
        </View>
        {badge && (
          <Text size="mark" weight="600" tone="primaryDeep">
            {badge}
          </Text>
        )}
      </View>
      {children}
    </View>
  );
}

/** Kinds of information, each in a frame of its own. */
export function Tags({ labels }: { labels: readonly string[] }) {
  const { t, palette } = useSettings();
  return (
    <View style={styles.tags}>
      {labels.map((label) => (
        <View key={label} style={[styles.tag, { backgroundColor: palette.bg }]}>
          <Text size="note" tone="sub">
            {t(label)}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    gap: 12,
    paddingTop: 8,
    paddingHorizontal: 16,
    paddingBottom: 28,
  },
  box: { padding: 16, gap: 10, borderRadius: 18 },
  intro: { flexDirection: 'row', gap: 12 },
  card: { borderWidth: 1 },
  head: { ...WORDS_ROW, gap: 10 },
  tile: { width: 34, height: 34, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  fill: { flex: 1 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  tag: { maxWidth: '100%', paddingHorizontal: 10, paddingVertical: 4, borderRadius: 12 },
  updated: { textAlign: 'center', paddingTop: 8 },
});
