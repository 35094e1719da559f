import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useProfile, type UserProfile } from '@/core/profiles/profileApi';
import { UserAvatar } from '@/core/profiles/UserAvatar';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { useAuth } from '@/core/session/AuthProvider';

type ProfileCardProps = {
  avatarSize: number;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  /** What it says of somebody, once that is known. */
  children: (profile: UserProfile) => ReactNode;
};

/** Who the user is to the app, and the way to change it; as long as that is out of reach, the way to ask again. */
export function ProfileCard({ avatarSize, onPress, style, children }: ProfileCardProps) {
  const { t, palette } = useSettings();
  const { user } = useAuth();
  const { data, isLoading, reload } = useProfile();
  const profile = data ?? (user ? undefined : {});
  const hasFailed = !profile && !isLoading;
  return (
    <Touch
      onPress={hasFailed ? reload : onPress}
      style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }, style]}
    >
      <UserAvatar uri={profile?.avatar} name={profile?.nickname} size={avatarSize} />
      <View style={styles.words}>
        {profile && children(profile)}
        {hasFailed && (
          <>
            <Text weight="600">{t('资料没有加载出来')}</Text>
            <Text size="detail" tone="sub">
              {t('点按重试')}
            </Text>
          </>
        )}
        {!profile && isLoading && (
          <View role="progressbar" accessible aria-label={t('加载中…')} style={styles.coming}>
            <View style={[styles.bar, { width: '42%', backgroundColor: palette.primaryLight }]} />
            <View style={[styles.bar, { width: '68%', backgroundColor: palette.primaryLight }]} />
          </View>
        )}
      </View>
      <Icon
        name={hasFailed ? 'refresh' : 'chevron-forward'}
        size={hasFailed ? 20 : 16}
        tone={hasFailed ? 'primaryDeep' : 'dim'}
      />
    </Touch>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 14, borderWidth: 1 },
  words: { flex: 1, gap: 2 },
  coming: { gap: 10, paddingVertical: 4 },
  bar: { height: 12, borderRadius: 6 },
});
