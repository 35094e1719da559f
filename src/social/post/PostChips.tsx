import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';

import type { ZodererPost } from '../feed/feedRecords';
import { FeedText } from '../look/FeedLook';
import { useQcStyles } from '../look/feedColors';

/** What a post is about. */
export function PostChips({ post: { topic, tags } }: { post: ZodererPost }) {
  const qcStyles = useQcStyles();
  const { t } = useSettings();
  // The app offers the topics, and people write the tags.
  const words = [...(topic ? [t(topic)] : []), ...tags];
  if (words.length === 0) return null;
  return (
    <View style={[qcStyles.tagRow, styles.row]}>
      {words.map((word, place) => (
        <FeedText key={`${place} ${word}`} look="tag">{`# ${word}`}</FeedText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { marginTop: 10 } });
