import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { GOLD_LINE } from '@/core/theme/tokens';

import { useOfficerIdentity, type OfficerIdentity } from './officerApi';
import { OFFICER_KEYS } from './officerKeys';

type OfficerBadgeMarkProps = { onPress: (identity: OfficerIdentity) => void; style?: StyleProp<ViewStyle> };

/** The medal of an experience officer; nothing for everyone else. */
export function OfficerBadgeMark({ onPress, style }: OfficerBadgeMarkProps) {
  const { t } = useSettings();
  const { data: identity } = useOfficerIdentity();
  if (!identity) return null;
  return (
    <Touch
      aria-label={t(OFFICER_KEYS.badge)}
      onPress={() => onPress(identity)}
      style={[styles.surface, style]}
    >
      <View style={styles.disc}>
        <Icon name="medal" size={14} color={PAINT.oldGold} />
        <View style={styles.dot} />
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  surface: { padding: 10 },
  disc: {
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: GOLD_LINE,
    backgroundColor: PAINT.cream,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: {
    position: 'absolute',
    top: -1,
    end: -1,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: PAINT.ember,
  },
});
