import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { VARIANT } from '@/core/config/variant';
import { showAlert } from '@/core/dialogs/showAlert';
import { TextBox } from '@/core/form/TextBox';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Loaded } from '@/core/screen/Loaded';
import { Notice } from '@/core/screen/Notice';
import { Touch } from '@/core/screen/Touch';

import type { ZodererComment, ZodererIdentity, ZodererPost } from '../feed/feedRecords';
import { commentsOf, switchCommentLike, writeComment } from '../feed/feedResources';
import { DeliveryMark } from '../look/DeliveryMark';
import { FeedText } from '../look/FeedLook';
import { fmtTime } from '../look/fmtTime';
import { NameDisc } from '../look/NameDisc';
import { feedStyles, useFeedColors, useQcStyles } from '../look/feedColors';
import { askToSilence } from '../people/standing';
import { REFUSALS } from '../publish/publishDraft';

type ReplyTarget = { id: string; nickname: string };

const LONGEST_COMMENT = 1000;

/** What people say to a post, and the line in which one answers. */
export function CommentThread({ post, me }: { post: Pick<ZodererPost, 'id'>; me: ZodererIdentity }) {
  const styles = useStyles();
  const { t } = useSettings();
  const comments = useResource(commentsOf(post.id));
  const [text, setText] = useState('');
  const [target, setTarget] = useState<ReplyTarget>();
  const answering = target && `${t('回复')} @${target.nickname}`;

  const send = useWrite(async () => {
    if (!text.trim()) return;
    const failure = await writeComment(post.id, text.trim(), me, target);
    if (failure) return showAlert(t('无法发布'), t(REFUSALS[failure]));
    setText('');
    setTarget(undefined);
  });
  return (
    <View style={styles.thread}>
      <Loaded
        resource={comments}
        empty={<Notice icon="chatbubbles-outline" title={t('还没有评论，来做第一个同气相求的人')} />}
      >
        {(list) =>
          list.map((comment) => (
            <CommentRow
              key={comment.id}
              comment={comment}
              isMine={comment.author.id === me.id}
              onReply={() => setTarget({ id: comment.author.id, nickname: comment.author.nickname })}
            />
          ))
        }
      </Loaded>
      {answering && (
        <Touch
          aria-label={`${t('取消')} ${answering}`}
          onPress={() => setTarget(undefined)}
          style={styles.target}
        >
          <Icon name="return-down-forward-outline" size={14} tone="primaryDeep" />
          <FeedText look="tag" numberOfLines={1}>
            {answering}
          </FeedText>
          <Icon name="close" size={14} tone="primaryDeep" />
        </Touch>
      )}
      {/* On a store's mirror, where nobody signs in, words would stay for the next customer. */}
      {VARIANT !== 'viroza' && (
        <View style={styles.line}>
          <View style={styles.fill}>
            <TextBox
              value={text}
              onChangeText={setText}
              maxLength={LONGEST_COMMENT}
              placeholder={answering ?? t('说点什么，同气相求…')}
              returnKeyType="send"
              onSubmitEditing={() => send.run()}
            />
          </View>
          <Button label={t('发送')} busy={send.isBusy} disabled={!text.trim()} onPress={send.run} />
        </View>
      )}
    </View>
  );
}

type CommentRowProps = { comment: ZodererComment; isMine: boolean; onReply: () => void };

function CommentRow({ comment, isMine, onReply }: CommentRowProps) {
  const colors = useFeedColors();
  const styles = useStyles();
  const qcStyles = useQcStyles();
  const { t } = useSettings();
  const { author, content, replyToNickname, createdAt, likedByMe, likeCount } = comment;
  const heart = likedByMe ? colors.accent : colors.muted;
  return (
    <View style={styles.row}>
      <NameDisc name={author.nickname} size={32} />
      <View style={styles.fill}>
        <View style={styles.who}>
          <FeedText look="nickname" numberOfLines={1} style={styles.shrink}>
            {author.nickname}
          </FeedText>
          {!!author.constitution && <FeedText look="metaText">{t(author.constitution)}</FeedText>}
        </View>
        <FeedText look="content">
          {!!replyToNickname && (
            <FeedText look="content" style={styles.answered}>{`@${replyToNickname} `}</FeedText>
          )}
          {content}
        </FeedText>
        <View style={styles.foot}>
          <FeedText look="metaText" style={styles.time}>
            {fmtTime(t, createdAt)}
          </FeedText>
          <DeliveryMark of={comment.delivery} style={styles.time} />
          <Touch aria-label={`${t('回复')} ${author.nickname}`} onPress={onReply} style={styles.act}>
            <FeedText look="actionText">{t('回复')}</FeedText>
          </Touch>
          <Touch
            aria-label={likeCount > 0 ? `${t('喜欢')} ${likeCount}` : t('喜欢')}
            aria-pressed={likedByMe}
            onPress={() => void switchCommentLike(comment)}
            style={styles.act}
          >
            <Icon name={likedByMe ? 'heart' : 'heart-outline'} size={15} color={heart} />
            {likeCount > 0 && (
              <FeedText look="actionText" style={likedByMe && qcStyles.actionTextActive}>
                {likeCount}
              </FeedText>
            )}
          </Touch>
          {!isMine && VARIANT !== 'viroza' && (
            <Touch
              aria-label={`${t('举报并不再接收')} ${author.nickname}`}
              onPress={() =>
                askToSilence({ id: author.id, name: author.nickname }, { type: 'comment', id: comment.id })
              }
              style={styles.act}
            >
              <Icon name="flag-outline" size={14} tone="dim" />
            </Touch>
          )}
        </View>
      </View>
    </View>
  );
}

const useStyles = feedStyles((colors) =>
  StyleSheet.create({
    fill: { flex: 1, minWidth: 0 },
    shrink: { flexShrink: 1 },
    thread: { gap: 6 },
    row: { flexDirection: 'row', gap: 10, paddingVertical: 6 },
    who: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    answered: { color: colors.accentDeep },
    foot: { flexDirection: 'row', alignItems: 'center', gap: 4 },
    time: { marginEnd: 8 },
    act: {
      minWidth: 44,
      minHeight: 44,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 4,
    },
    target: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44 },
    line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  }),
);
