import { StyleSheet } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { rs, useResponsive } from '@/core/theme/responsive';
import { labelled } from '@/i18n/joined';

import { ProfileCard } from './ProfileCard';

/** The user as the profile tab shows them: with what they live by. */
export function UserCard({ onPress }: { onPress: () => void }) {
  const { t } = useSettings();
  const { scale } = useResponsive();
  return (
    <ProfileCard avatarSize={rs(56, scale)} onPress={onPress} style={styles.card}>
      {({ nickname, chenglan_id, declaration }) => (
        <>
          <Text size="heading" weight="700" numberOfLines={1}>
            {nickname || t('未设置名号')}
          </Text>
          <Text size="note" tone="sub" numberOfLines={1}>
            {labelled(t, t('澄岚号'), chenglan_id || t('未设置'))}
          </Text>
          <Text size="detail" tone="sub" numberOfLines={2}>
            {declaration || t('填写你的人生宣言')}
          </Text>
        </>
      )}
    </ProfileCard>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: 108, padding: 18, borderRadius: 22, boxShadow: '0 10px 34px rgba(60, 36, 140, 0.12)' },
});
