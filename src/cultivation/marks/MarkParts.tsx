import { ScrollView, StyleSheet } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { PictureView } from '@/core/screen/PictureView';
import { Text } from '@/core/screen/Text';

import type { CultivationMark } from './cultivationMarks';

export function MarkHours({ mark: { meridian, timeRange } }: { mark: CultivationMark }) {
  const { t } = useSettings();
  return (
    !!meridian && (
      <Text size="note" tone="sub">
        {[t(meridian), timeRange].filter(Boolean).join(' · ')}
      </Text>
    )
  );
}

export const MarkPictures = ({ urls, size }: { urls: readonly string[]; size: number }) =>
  urls.length > 0 && (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.pictures}>
      {urls.map((uri, index) => (
        <PictureView
          key={index}
          source={{ uri }}
          contentFit="cover"
          style={{ width: size, height: size, borderRadius: 16 }}
        />
      ))}
    </ScrollView>
  );

const styles = StyleSheet.create({ pictures: { gap: 8 } });
