import { StyleSheet } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

type PrimaryBtnProps = {
  /** A source text, or one that has been translated and filled. */
  label: string;
  onPress: () => unknown;
  disabled?: boolean;
  loading?: boolean;
};

/** What leads on. */
export function PrimaryBtn({ label, onPress, disabled, loading }: PrimaryBtnProps) {
  const { t } = useSettings();
  return <Button label={t(label)} onPress={onPress} disabled={disabled} busy={loading} />;
}

/** Another way than the main one. */
export function OutlineBtn({ label, onPress }: { label: string; onPress: () => void }) {
  const { palette, t } = useSettings();
  return (
    <Touch aria-label={t(label)} onPress={onPress} style={[styles.ghost, { borderColor: palette.border }]}>
      <Text tone="sub" style={styles.label}>
        {t(label)}
      </Text>
    </Touch>
  );
}

const styles = StyleSheet.create({
  ghost: {
    minHeight: 48,
    borderRadius: 24,
    borderWidth: 1,
    paddingHorizontal: 12,
    paddingVertical: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { textAlign: 'center' },
});
