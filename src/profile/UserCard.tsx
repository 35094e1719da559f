import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { UserAvatar } from '@/core/profiles/UserAvatar';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { rs, useResponsive } from '@/core/theme/responsive';

import { useProfile } from './profileApi';

/** Who the user is to the app, and the way to change it. */
export function UserCard({ onPress }: { onPress: () => void }) {
  const { t, palette } = useSettings();
  const { scale } = useResponsive();
  const { avatar, nickname, chenglan_id, declaration } = useProfile().data ?? {};
  return (
    <Touch
      onPress={onPress}
      style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}
    >
      <UserAvatar uri={avatar} name={nickname} size={rs(56, scale)} />
      <View style={styles.words}>
        <Text size={18} weight="700" numberOfLines={1}>
          {nickname || t('未设置名号')}
        </Text>
        <Text size={12} tone="sub" numberOfLines={1}>
          {t('澄岚号：') + (chenglan_id || t('未设置'))}
        </Text>
        <Text size={13} tone="sub" numberOfLines={2}>
          {declaration || t('填写你的人生宣言')}
        </Text>
      </View>
      <Icon name="chevron-forward" size={16} tone="dim" />
    </Touch>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 18,
    borderRadius: 22,
    borderWidth: 1,
    boxShadow: '0 10px 34px rgba(60, 36, 140, 0.12)',
  },
  words: { flex: 1, gap: 1 },
});
