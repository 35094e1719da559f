import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { UserAvatar } from '@/core/profiles/UserAvatar';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { useProfile } from '@/profile/profileApi';

import { useRealName } from '../realNameApi';

/** Whose settings these are. */
export function AccountCard({ onPress }: { onPress: () => void }) {
  const { palette, t } = useSettings();
  const { avatar, nickname, chenglan_id } = useProfile().data ?? {};
  const isVerified = useRealName().data?.verified;
  return (
    <View style={styles.frame}>
      <Touch
        onPress={onPress}
        style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}
      >
        <UserAvatar uri={avatar} name={nickname} size={54} />
        <View style={styles.words}>
          <View style={styles.line}>
            <Text size={17} weight="700" numberOfLines={1} style={styles.name}>
              {nickname || t('未设置名号')}
            </Text>
            {isVerified && (
              <View style={[styles.badge, { backgroundColor: hexToRgba(palette.safe, 0.14) }]}>
                <Icon name="checkmark-circle" size={12} tone="safe" />
                <Text size={11} weight="600" tone="safe">
                  {t('已实名')}
                </Text>
              </View>
            )}
          </View>
          <Text size={12} tone="sub" numberOfLines={1}>
            {t('澄岚号：') + (chenglan_id || t('未设置'))}
          </Text>
        </View>
        <Icon name="chevron-forward" size={16} tone="dim" />
      </Touch>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center', paddingHorizontal: 16 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 16,
    borderRadius: 18,
    borderWidth: 1,
  },
  words: { flex: 1, gap: 3 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 7,
    paddingVertical: 1,
    borderRadius: 10,
  },
});
