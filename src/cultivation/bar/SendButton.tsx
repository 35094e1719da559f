import { StyleSheet } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { AccentFill } from '@/core/screen/marks/AccentFill';
import { Touch } from '@/core/screen/Touch';
import { WHITE } from '@/core/theme/tokens';

export function SendButton({ disabled, onPress }: { disabled?: boolean; onPress: () => void }) {
  const { t } = useSettings();
  return (
    <Touch aria-label={t('发送')} disabled={disabled} onPress={onPress} style={styles.send}>
      <AccentFill />
      <Icon name="arrow-up" size={20} color={WHITE} />
    </Touch>
  );
}

const styles = StyleSheet.create({
  send: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
});
