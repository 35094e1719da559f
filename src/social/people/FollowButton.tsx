import { LinearGradient } from 'expo-linear-gradient';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { WHITE } from '@/core/theme/tokens';

import { useFollowing } from '../feed/useFollowing';
import { FeedText } from '../look/FeedLook';
import { TO_VIOLET } from '../look/qc';

/** Follows a member; to leave them again takes a second word. */
export function FollowButton({ profileId }: { profileId: string }) {
  const { t } = useSettings();
  const { isFollowing, isBusy, toggle } = useFollowing(profileId);

  const press = () => {
    if (!isFollowing) return void toggle();
    showAlert(t('取消关注'), t('不再关注后，将看不到 TA 的最新动态'), [
      { text: t('取消'), style: 'cancel' },
      { text: t('取消关注'), style: 'destructive', onPress: () => void toggle() },
    ]);
  };
  return (
    <Touch
      testID="user-follow-btn"
      aria-busy={isBusy}
      disabled={isBusy}
      onPress={press}
      style={[styles.button, isFollowing && styles.quiet]}
    >
      {isFollowing ? (
        <>
          <FeedText look="nickname">{isBusy ? '…' : t('已关注')}</FeedText>
          <Icon name="chevron-down" size={15} tone="text" />
        </>
      ) : (
        <>
          <LinearGradient
            colors={TO_VIOLET}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 1 }}
            style={styles.fill}
          />
          {isBusy ? (
            <ActivityIndicator size="small" color={WHITE} />
          ) : (
            <>
              <Icon name="add" size={17} color={WHITE} />
              <FeedText look="nickname" style={styles.light}>
                {t('关注')}
              </FeedText>
            </>
          )}
        </>
      )}
    </Touch>
  );
}

const styles = StyleSheet.create({
  button: {
    flex: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    borderRadius: 22,
    overflow: 'hidden',
  },
  quiet: { backgroundColor: PAINT.chalk },
  fill: StyleSheet.absoluteFill,
  light: { color: WHITE },
});
