import { useEffect, useState } from 'react';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useAnnounced } from '@/core/screen/Announced';
import { zh } from '@/i18n/zh';

import type { Delivery } from '../feed/feedRecords';

import { FeedText } from './FeedLook';
import { feedStyles } from './feedColors';

const WORDS: Record<Delivery, string> = zh({ waiting: '待发送', refused: '未送达' });
/** What goes out at once is not worth a word. */
const AT_ONCE_MS = 1000;

/** Says of the user's own words that nobody has them yet, or never will. */
export function DeliveryMark({ of: delivery, style }: { of?: Delivery; style?: StyleProp<TextStyle> }) {
  const styles = useStyles();
  const { t } = useSettings();
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const waiting = setTimeout(() => setIsLate(true), AT_ONCE_MS);
    return () => clearTimeout(waiting);
  }, []);
  const word = delivery && (delivery === 'refused' || isLate) ? t(WORDS[delivery]) : undefined;
  // What was refused long ago is no news.
  const [first] = useState(delivery);
  useAnnounced(first === 'refused' ? undefined : word);
  if (!word) return null;
  return (
    <FeedText look="metaText" style={[delivery === 'refused' && styles.refused, style]}>
      {word}
    </FeedText>
  );
}

const useStyles = feedStyles((colors) => StyleSheet.create({ refused: { color: colors.danger } }));
