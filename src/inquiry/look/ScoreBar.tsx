import { StyleSheet, View } from 'react-native';

type ScoreBarProps = {
  /** Per cent. */
  value: number;
  color: string;
  height?: number;
};

export function ScoreBar({ value, color, height = 8 }: ScoreBarProps) {
  const share = Math.min(Math.max(value, 0), 100) || 0;
  return (
    <View aria-hidden style={[styles.track, { height, borderRadius: height / 2 }]}>
      <View style={{ width: `${share}%`, height, borderRadius: height / 2, backgroundColor: color }} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { alignSelf: 'stretch', overflow: 'hidden', backgroundColor: 'rgba(255, 255, 255, 0.10)' },
});
