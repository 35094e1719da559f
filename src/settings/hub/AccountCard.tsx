import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { labelled } from '@/i18n/joined';
import { ProfileCard } from '@/profile/ProfileCard';

import { useRealName } from '../realname/realNameApi';

/** Whose settings these are. */
export function AccountCard({ onPress }: { onPress: () => void }) {
  const { palette, t } = useSettings();
  const isVerified = useRealName().data?.verified;
  return (
    <View style={styles.frame}>
      <ProfileCard avatarSize={54} onPress={onPress} style={styles.card}>
        {({ nickname, chenglan_id }) => (
          <>
            <View style={styles.line}>
              <Text size="heading" weight="700" numberOfLines={1} style={styles.name}>
                {nickname || t('未设置名号')}
              </Text>
              {isVerified && (
                <View style={[styles.badge, { backgroundColor: hexToRgba(palette.safe, 0.14) }]}>
                  <Icon name="checkmark-circle" size={12} tone="safe" />
                  <Text size="mark" weight="600" tone="safe">
                    {t('格式已核对')}
                  </Text>
                </View>
              )}
            </View>
            <Text size="note" tone="sub" numberOfLines={1}>
              {labelled(t, t('澄岚号'), chenglan_id || t('未设置'))}
            </Text>
          </>
        )}
      </ProfileCard>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center', paddingHorizontal: 16 },
  card: { padding: 16, borderRadius: 18 },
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
