/*
 * Draws one entry of a conversation, either as a centred notice or as a bubble on the side of
 * whoever sent it. Calls and system messages without an alert become notices and leave early;
 * everything else gets a bubble whose content is drawn by BubbleBody. Holding the bubble and
 * pressing the menu dots lead to the same onLongPress, so the actions can also be reached without
 * a long press. What depends on neighbouring messages, such as the avatar and the time, is worked
 * out by the list and arrives as props.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { MenuDots } from '@/core/screen/press/MenuDots';

import { tpl } from '@/i18n/tpl';

import { DeliveryMark } from '../look/DeliveryMark';
import { FeedText } from '../look/FeedLook';
import { NameDisc } from '../look/NameDisc';
import { feedStyles } from '../look/feedColors';
import { TO_VIOLET } from '../look/qc';
import type { DmMessage } from '../messages/dmRecords';

import { BubbleBody, type BubbleBodyProps } from './BubbleBody';
import { fmtDmTime } from './bubbleTexts';

/**
 * Milliseconds a bubble must be held, shorter than React Native's default of 500.
 */
const HELD_MS = 280;

/**
 * showAvatar is set where the sender differs from the message before, showTimeDivider on the first
 * message and after a pause of more than five minutes. Two messages from the peer six minutes
 * apart thus get a time between them but no second avatar.
 */
export type MessageBubbleProps = BubbleBodyProps & {
  showAvatar: boolean;
  showTimeDivider: boolean;
  strangerHint: boolean;
  peerName: string;
  onLongPress: (msg: DmMessage) => void;
};

/** One message of a conversation. */
export const MessageBubble = memo(function MessageBubble(props: MessageBubbleProps) {
  // memo compares the props one by one, so a callback created anew on each render of the screen
  // would make all the visible bubbles render again.
  const styles = useStyles();
  const { msg, mine, showAvatar, showTimeDivider, strangerHint, peerName, onLongPress } = props;
  const { t } = useSettings();
  // Holds false when no time is due, which React renders as nothing, so both branches below can
  // place it without a test.
  const time = showTimeDivider && (
    <FeedText look="metaText" style={styles.time}>
      {fmtDmTime(msg.createdAt)}
    </FeedText>
  );
  // A system message that carries an alert passes this test and gets a bubble, so that it stands
  // out. A call with no content reads '📞 ' followed by t('语音通话'). Notices have no menu, so there
  // is no long press on them.
  if ((msg.msgType === 'system' && !msg.alert) || msg.msgType === 'call') {
    return (
      <View>
        {time}
        <FeedText look="metaText" style={styles.notice}>
          {(msg.msgType === 'call' ? '📞 ' : '') + (msg.content || t('语音通话'))}
        </FeedText>
      </View>
    );
  }
  const whose = mine ? t('我的消息') : tpl(t, '{name}的消息', { name: peerName });
  // Drops fill, gradient and padding, leaving the emoji or phrase to stand by itself.
  const isBare = msg.msgType === 'emoji';
  // Pictures get 4 points of padding instead of 13 and 9, which leaves a narrow frame around them.
  const isPicture = msg.msgType === 'image' || msg.msgType === 'art';
  return (
    <View>
      {time}
      {/* Who says it is heard before what is said. */}
      <View style={[styles.row, !mine && styles.fromPeer]}>
        {/* Beside the bubble, where it moves nothing. */}
        {mine && <DeliveryMark of={msg.delivery} />}
        <MenuDots label={whose} onPress={() => onLongPress(msg)} />
        <View style={[styles.reach, mine && styles.ownReach]}>
          <Pressable
            accessible={false}
            tabIndex={-1}
            delayLongPress={HELD_MS}
            onLongPress={() => onLongPress(msg)}
            style={[
              styles.bubble,
              mine ? styles.ownCorner : styles.peerCorner,
              !mine && !isBare && styles.peerFill,
              isPicture && styles.frame,
              isBare && styles.bare,
              msg.alert && styles.alert,
            ]}
          >
            {mine && !isBare && !msg.alert && (
              <LinearGradient
                colors={TO_VIOLET}
                start={{ x: 0, y: 0 }}
                end={{ x: 1, y: 1 }}
                style={StyleSheet.absoluteFill}
              />
            )}
            <BubbleBody {...props} />
          </Pressable>
        </View>
        {!mine &&
          (showAvatar ? <NameDisc name={peerName} isPeer size={36} /> : <View style={styles.space} />)}
      </View>
      {strangerHint && (
        <FeedText look="metaText" style={styles.hint}>
          {t('回复或互相关注之前，对方可发送一条文字消息')}
        </FeedText>
      )}
    </View>
  );
});

/**
 * In a left-to-right layout a row ends at the right edge; row-reverse mirrors it for the peer, so
 * the avatar, last in the markup, comes out leftmost. space is as wide as the 36-point disc and
 * keeps bubbles without an avatar in line with the others. overflow 'hidden' clips the gradient to
 * the rounded corners. The gradient is left out for an alert, as it would cover the alarm colour.
 */
const useStyles = feedStyles((colors) =>
  StyleSheet.create({
    notice: {
      alignSelf: 'center',
      overflow: 'hidden',
      marginVertical: 8,
      paddingHorizontal: 12,
      paddingVertical: 5,
      borderRadius: 12,
      color: colors.sub,
      backgroundColor: colors.wash,
    },
    time: { textAlign: 'center', paddingVertical: 10 },
    row: {
      flexDirection: 'row',
      justifyContent: 'flex-end',
      alignItems: 'flex-end',
      gap: 8,
      paddingVertical: 3,
    },
    fromPeer: { flexDirection: 'row-reverse' },
    space: { width: 36 },
    reach: { maxWidth: '72%', alignItems: 'flex-start' },
    ownReach: { alignItems: 'flex-end' },
    bubble: {
      maxWidth: 260,
      overflow: 'hidden',
      paddingHorizontal: 13,
      paddingVertical: 9,
      borderRadius: 18,
    },
    ownCorner: { borderBottomEndRadius: 5 },
    peerCorner: { borderBottomStartRadius: 5 },
    peerFill: {
      backgroundColor: colors.cardSolid,
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: colors.line,
    },
    frame: { paddingHorizontal: 4, paddingVertical: 4 },
    bare: { paddingHorizontal: 0, paddingVertical: 0 },
    alert: { backgroundColor: colors.alarm, borderWidth: 1.5, borderColor: colors.danger },
    hint: { textAlign: 'right', paddingTop: 2, paddingBottom: 6 },
  }),
);
