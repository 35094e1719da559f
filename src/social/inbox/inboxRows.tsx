/*
 * Draws the two kinds of inbox entry on one shared layout. ConversationRow and NoticeRow turn
 * their record into a face, a title, a line of text, a time and an optional mark, and InboxRow
 * places these and makes the whole card pressable. Where a press leads is left to the caller's
 * onPress.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { CountBadge } from '@/core/screen/marks/CountBadge';
import { Touch } from '@/core/screen/Touch';
import { zh } from '@/i18n/zh';

import type { ZodererNotification } from '../feed/feedRecords';
import { FeedText } from '../look/FeedLook';
import { fmtTime } from '../look/fmtTime';
import { NameDisc } from '../look/NameDisc';
import { feedStyles, useQcStyles } from '../look/feedColors';
import { DM_PREVIEWS, type DmConversation } from '../messages/dmRecords';

type InboxRowProps = {
  face: ReactNode;
  title: ReactNode;
  /**
   * Shown on a single line; an empty string leaves the line out altogether.
   */
  line: string;
  time: number;
  /**
   * Sits under the time. Both callers pass the outcome of a condition, so it may be false, which
   * React draws as nothing.
   */
  mark?: ReactNode;
  onPress: () => void;
};

function InboxRow({ face, title, line, time, mark, onPress }: InboxRowProps) {
  const qcStyles = useQcStyles();
  const styles = useStyles();
  const { t } = useSettings();
  return (
    <Touch onPress={onPress} style={[qcStyles.card, styles.row]}>
      {face}
      <View style={styles.words}>
        {title}
        {!!line && (
          <FeedText look="actionText" numberOfLines={1}>
            {line}
          </FeedText>
        )}
      </View>
      <View style={styles.end}>
        <FeedText look="metaText">{fmtTime(t, time)}</FeedText>
        {mark}
      </View>
    </Touch>
  );
}

type ConversationRowProps = { conversation: DmConversation; onPress: () => void };

/**
 * The preview is chosen in two steps. When lastMsgType is a key of DM_PREVIEWS, lastMessage goes
 * through t; otherwise it is shown exactly as it came, since it is then not looked up as a phrase
 * of the app. If the outcome is empty, the new-message label takes its place. Object.hasOwn keeps
 * inherited names such as 'toString' from passing as keys.
 */
export function ConversationRow({ conversation, onPress }: ConversationRowProps) {
  const { t } = useSettings();
  const { peer, lastMessage, lastMsgType, lastTime, unread } = conversation;
  return (
    <InboxRow
      face={<NameDisc name={peer.nickname} isPeer size={44} />}
      title={
        <FeedText look="nickname" numberOfLines={1}>
          {peer.nickname}
        </FeedText>
      }
      line={(Object.hasOwn(DM_PREVIEWS, lastMsgType) ? t(lastMessage) : lastMessage) || t('[新消息]')}
      time={lastTime}
      mark={unread > 0 && <CountBadge count={unread} />}
      onPress={onPress}
    />
  );
}

/**
 * Holds the untranslated wording, because t is at hand only inside a component; NoticeRow
 * translates it while rendering. The Record type makes the compiler ask for an entry here when a
 * notice type is added.
 */
const NOTICES: Record<ZodererNotification['type'], { icon: IconName; did: string }> = {
  like: { icon: 'heart', did: zh('赞了你的动态') },
  comment: { icon: 'chatbubble', did: zh('评论了你的动态') },
  follow: { icon: 'person-add', did: zh('关注了你') },
  mention: { icon: 'at', did: zh('在评论中提到了你') },
};

export function NoticeRow({ notice, onPress }: { notice: ZodererNotification; onPress: () => void }) {
  const qcStyles = useQcStyles();
  const styles = useStyles();
  const { t } = useSettings();
  // A type that the table lacks at run time falls back to the like entry, so reading icon and did
  // cannot fail on undefined.
  const { icon, did } = NOTICES[notice.type] ?? NOTICES.like;
  return (
    <InboxRow
      face={
        <View style={[qcStyles.avatar, styles.sign]}>
          <Icon name={icon} size={20} tone="primary" />
        </View>
      }
      title={
        <FeedText look="tabText" style={styles.told}>
          <FeedText look="nickname">{notice.actor.nickname}</FeedText> {t(did)}
        </FeedText>
      }
      line={notice.preview}
      time={notice.createdAt}
      mark={!notice.read && <View style={styles.dot} />}
      onPress={onPress}
    />
  );
}

/**
 * Built from the feed's colours, hence a hook that components call rather than a fixed sheet. The
 * sign's radius is half of its 44 points, the same size that ConversationRow gives its name disc,
 * which keeps the words of both kinds of row aligned.
 */
const useStyles = feedStyles((colors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 8, paddingVertical: 12 },
    words: { flex: 1, minWidth: 0, gap: 2 },
    end: { alignItems: 'flex-end', gap: 6 },
    sign: { width: 44, height: 44, borderRadius: 22 },
    told: { color: colors.text, lineHeight: 20 },
    dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.danger },
  }),
);
