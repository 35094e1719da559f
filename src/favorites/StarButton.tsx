import { StyleSheet } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';

type StarButtonProps = { disabled: boolean; onPress: () => void };

/** Says that the page is among the favourites, and takes it out of them. */
export function StarButton({ disabled, onPress }: StarButtonProps) {
  const { t } = useSettings();
  return (
    <Touch aria-label={t('取消收藏')} disabled={disabled} onPress={onPress} style={styles.surface}>
      <Icon name="star" size={22} color={PAINT.gold} />
    </Touch>
  );
}

const styles = StyleSheet.create({
  // Takes no more room than the way back on the other side, so that the title stays in the middle.
  surface: { width: 50, height: 50, margin: -8, alignItems: 'center', justifyContent: 'center' },
});
