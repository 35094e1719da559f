/*
 * Draws the bar above a conversation: the way back, the peer's picture and name as a link to their
 * profile, and the buttons for calling, following and more. The caller decides through mayCall
 * whether calls are offered, while the follow button is decided here from the tie and from what
 * useFollowing reports. The call buttons are a component of their own, so their busy state changes
 * without rendering the rest of the bar again.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { callOrTell } from '@/calls/peer/callOrTell';
import type { CallMode } from '@/calls/peer/rtcSignal';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { UserAvatar } from '@/core/profiles/UserAvatar';
import { IconButton } from '@/core/screen/IconButton';
import { useScreenTitle } from '@/core/screen/presence/useScreenTitle';
import { Touch } from '@/core/screen/Touch';
import { useResponsive } from '@/core/theme/responsive';
import { WHITE } from '@/core/theme/tokens';
import { TYPE } from '@/core/theme/type';

import { useFollowing } from '../feed/useFollowing';
import { FeedText } from '../look/FeedLook';
import { NameDisc } from '../look/NameDisc';
import { feedStyles, useQcStyles } from '../look/feedColors';
import type { Tie } from '../people/ties';

type ChatTopProps = {
  peerId: string;
  peerName: string;
  avatarUrl?: string | null;
  tie?: Tie;
  mayCall: boolean;
  onMore: () => void;
};

/** With whom one writes, and what else can be done with them. */
export function ChatTop({ peerId, peerName, avatarUrl, tie, mayCall, onMore }: ChatTopProps) {
  const styles = useStyles();
  const qcStyles = useQcStyles();
  const { t } = useSettings();
  const router = useSafeRouter();
  const { gutter } = useResponsive();
  // Spread onto the FeedText that shows the name, so the visible name also carries whatever the
  // title hook hands back.
  const title = useScreenTitle(peerName);
  const { isFollowing, isBusy, toggle } = useFollowing(peerId);
  // Without a tie there is no follow button, just as for a relative or someone barred. Even when
  // this is true, the button waits for isFollowing to be exactly false, so a state that is not yet
  // known shows nothing instead of an offer that may be wrong.
  const mayFollow = !!tie && tie !== 'relative' && tie !== 'barred';
  return (
    <View style={[styles.head, { paddingHorizontal: gutter + 16 }]}>
      <IconButton icon="chevron-back" label={t('返回')} onPress={() => router.back()} />
      <Touch onPress={router.to('/zoderer-user', { userId: peerId })} style={styles.peer}>
        {avatarUrl ? (
          <UserAvatar uri={avatarUrl} name={peerName} size={36} />
        ) : (
          <NameDisc name={peerName} isPeer size={36} />
        )}
        <FeedText look="nickname" {...title} numberOfLines={1} style={styles.name}>
          {peerName}
        </FeedText>
      </Touch>
      {mayCall && <CallButtons peerId={peerId} peerName={peerName} />}
      {mayFollow && isFollowing === false && (
        <Touch
          testID="dm-follow-btn"
          aria-label={t('关注')}
          aria-busy={isBusy}
          disabled={isBusy}
          onPress={() => void toggle()}
          style={qcStyles.composerBtn}
        >
          {isBusy ? (
            <ActivityIndicator size="small" color={WHITE} />
          ) : (
            <FeedText look="composerBtnText">{t('关注')}</FeedText>
          )}
        </Touch>
      )}
      <View testID="dm-more">
        <IconButton icon="ellipsis-horizontal" label={t('更多')} onPress={onMore} />
      </View>
    </View>
  );
}

/**
 * Both buttons read the same isStarting, so beginning an audio call also disables the video
 * button, and the other way round.
 */
function CallButtons({ peerId, peerName }: { peerId: string; peerName: string }) {
  const { t } = useSettings();
  const [isStarting, setIsStarting] = useState(false);
  const call = async (mode: CallMode) => {
    // Set before the wait, so that neither button takes a second press while callOrTell is under
    // way.
    setIsStarting(true);
    await callOrTell({ peerId, peerName, mode });
    setIsStarting(false);
  };
  return (
    <>
      <View testID="dm-call-audio">
        <IconButton
          icon="call-outline"
          label={t('语音通话')}
          disabled={isStarting}
          onPress={() => void call('audio')}
        />
      </View>
      <View testID="dm-call-video">
        <IconButton
          icon="videocam-outline"
          label={t('视频通话')}
          disabled={isStarting}
          onPress={() => void call('video')}
        />
      </View>
    </>
  );
}

/**
 * The peer area takes the free width and may shrink below its content (flex 1, minWidth 0). A long
 * name is therefore cut to its one line and does not push the buttons off the bar.
 */
const useStyles = feedStyles((colors) =>
  StyleSheet.create({
    head: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 14,
      paddingVertical: 8,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: colors.line,
    },
    peer: { flex: 1, minWidth: 0, minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10 },
    name: { flexShrink: 1, fontSize: TYPE.reading },
  }),
);
