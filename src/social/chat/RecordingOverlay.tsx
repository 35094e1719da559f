/*
 * Shows the running time of a recording, a row of decorative bars and the two ways to end it. It
 * holds no state: the seconds come in from the caller, and both buttons only call back.
 */
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';

import { fmtDur } from '../look/fmtDur';
import { FeedText } from '../look/FeedLook';
import { feedStyles, useQcStyles } from '../look/feedColors';

/**
 * Fixed heights, so the bars do not follow the voice. Their opacity, 0.4 + 0.2 * (place % 4), runs
 * 0.4, 0.6, 0.8, 1 and starts over with the fifth bar.
 */
const HEIGHTS = [12, 20, 28, 18, 24, 14, 22, 30, 16, 26, 12, 20];

/**
 * seconds are whole units of time for the caller, but fmtDur is given milliseconds: 7 becomes
 * 7000.
 */
type RecordingOverlayProps = { seconds: number; onCancel: () => void; onSend: () => void };

/** Says that one is heard, and how to end it. */
export function RecordingOverlay({ seconds, onCancel, onSend }: RecordingOverlayProps) {
  const qcStyles = useQcStyles();
  const styles = useStyles();
  const { t } = useSettings();
  return (
    <View style={[qcStyles.card, styles.card]}>
      <View style={styles.line}>
        <View style={styles.dot} />
        <FeedText look="headerTitle">{fmtDur(seconds * 1000)}</FeedText>
      </View>
      <View style={styles.line}>
        {HEIGHTS.map((height, place) => (
          <View key={place} style={[styles.wave, { height, opacity: 0.4 + 0.2 * (place % 4) }]} />
        ))}
      </View>
      <FeedText look="actionText">{t('正在录音，点击下方按钮完成')}</FeedText>
      <View style={styles.line}>
        <Button kind="quiet" label={t('取消')} onPress={onCancel} />
        <Button label={t('发送')} onPress={onSend} />
      </View>
    </View>
  );
}

const useStyles = feedStyles((colors) =>
  StyleSheet.create({
    card: { alignItems: 'center', gap: 12, marginHorizontal: 12, backgroundColor: colors.cardSolid },
    line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.danger },
    wave: { width: 4, borderRadius: 2, backgroundColor: colors.accent },
  }),
);
