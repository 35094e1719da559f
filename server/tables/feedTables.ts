import { BANNED_WORDS, LONGEST_CONTENT, LONGEST_TOPIC, MOST_IMAGES } from '@/social/feed/contentRules';
import {
  declinesAlertsOf,
  hasSilenced,
  IS_ALERT,
  IS_MEASURED_ANEW,
  isOpenTo,
  isSeenBy,
  takesAlertsOf,
  tieSql,
} from '../core/ties';
import { printReports } from './reports';
import type { Column, Tables } from './tableDefinition';

const id: Column = { type: 'text', default: 'lower(hex(randomblob(16)))' };
const text: Column = { type: 'text' };
const integer: Column = { type: 'integer' };
const real: Column = { type: 'real' };
const list: Column = { type: 'list', default: "'[]'", longest: 10_000 };
const content: Column = { type: 'text', longest: LONGEST_CONTENT };
const address: Column = { type: 'text', longest: 2000, isOfFiles: true };
const time: Column = {
  type: 'integer',
  default: "CAST(unixepoch('subsec') * 1000 AS INTEGER)",
  isArrival: true,
};
const status: Column = { type: 'text', default: "'active'" };
const isRead: Column = { type: 'boolean', default: 'FALSE' };
const profile: Column = { type: 'text', references: 'zoderer_profiles' };
const post: Column = { type: 'text', references: 'zoderer_posts' };
const comment: Column = { type: 'text', references: 'zoderer_comments' };

/** The app makes the ids, so that what it sends again after a lost answer is taken once. */
const IS_ID = "length(id) BETWEEN 16 AND 64 AND id NOT GLOB '*[^0-9A-Za-z-]*'";

const count = (rows: string): Column => ({ type: 'integer', derived: `SELECT count(*) FROM ${rows}` });

const toldBy = (owner: string, kind: string, id: string, field: string) =>
  `(SELECT nullif(body ->> '${field}', '') FROM records WHERE owner = ${owner} AND kind = '${kind}' AND id = ${id})`;

/** What the account's own profile says stands above what the app writes here. */
const own = (field: string): Column => ({
  type: 'text',
  overruledBy: toldBy('zoderer_profiles.user_id', 'profile', "''", field),
});

/** A name can be a sentence: whom the reader has silenced keeps the one that they had then. */
const nickname: Column = {
  type: 'text',
  overruledBy: `coalesce(${toldBy(':me', 'silenced', 'zoderer_profiles.id', 'name')}, ${own('nickname').overruledBy})`,
};

const IS_PUBLIC = "status = 'active' AND (visibility = 'public' OR visibility IS NULL)";
const MAY_READ_POST = `(${IS_PUBLIC} AND ${isSeenBy(':me', 'zoderer_posts.author_id')}) OR author_id = :me`;

const postIsReadable = (postId: string) =>
  `EXISTS (SELECT 1 FROM zoderer_posts WHERE id = ${postId} AND (${MAY_READ_POST}))`;

const commentIsReadable = (commentId: string) =>
  `EXISTS (SELECT 1 FROM zoderer_comments WHERE id = ${commentId} AND ${postIsReadable('zoderer_comments.post_id')})`;

/** Far more than anybody means to do in a week: nobody fills the pages of all, or writes to everybody who is there. */
const isWithinMeasure = (most: number, table: string, by: string, what = '*') =>
  `(SELECT count(${what}) FROM ${table} AS latest
    WHERE latest.${by} = :me AND latest.created_at > (unixepoch() - 7 * 86400) * 1000) <= ${most}`;

/** The app asks for no less, but not only the app can write here. */
const MAY_BE_SAID = [
  `length(trim(content)) > 0 AND length(content) <= ${LONGEST_CONTENT}`,
  ...BANNED_WORDS.map((word) => `instr(content, '${word}') = 0`),
].join(' AND ');

const ofPost = (column: string) => `(SELECT ${column} FROM zoderer_posts WHERE id = new.post_id)`;

/** At somebody's post, those whom its author has silenced speak to themselves. */
const IS_HEARD = `(zoderer_comments.author_id = :me OR (${isSeenBy(':me', 'zoderer_comments.author_id')} AND NOT ${hasSilenced(
  '(SELECT author_id FROM zoderer_posts WHERE id = zoderer_comments.post_id)',
  'zoderer_comments.author_id',
)}))`;

const RECEIVER = 'zoderer_messages.receiver_id';
const IS_TAKEN_ALERT = `(${IS_ALERT} AND ${takesAlertsOf(RECEIVER, ':me')})`;
const IS_SILENCED = hasSilenced(RECEIVER, ':me');

type Notice = {
  type: string;
  by: string;
  to: string;
  about: string;
  post?: string;
  comment?: string;
  preview?: string;
};

/** Its id is made of the deed, so that a like taken back and given again is told once. */
const notice = ({ type, by, to, about, post = 'NULL', comment = 'NULL', preview = "''" }: Notice) =>
  `INSERT OR IGNORE INTO zoderer_notifications
     (id, user_id, actor_id, type, post_id, comment_id, preview, created_at)
   SELECT '${type}-' || id || '-' || ${about}, ${to}, id, '${type}', ${post}, ${comment},
     substr(${preview}, 1, 60), new.created_at
   FROM zoderer_profiles WHERE id = ${by} AND id <> ${to}`;

const message: Record<string, Column> = {
  id,
  sender_id: profile,
  receiver_id: profile,
  content,
  msg_type: text,
  // A small drawing travels in its address.
  media_url: { type: 'text', longest: 20_000, isOfFiles: true },
  duration_ms: integer,
  file_name: text,
  file_size: integer,
  latitude: real,
  longitude: real,
  place_name: text,
  // What a health alert tells; no other message has a metric.
  alert_metric: text,
  alert_level: text,
  alert_direction: text,
  alert_value: real,
  alert_threshold: real,
  alert_at: integer,
  alert_is_test: { type: 'boolean' },
  read: isRead,
  created_at: time,
  /** Written while its receiver wanted to hear nothing of its sender, who alone has it. */
  withheld: { type: 'boolean', isInner: true },
};

const MAY_READ_MESSAGE = 'sender_id = :me OR (receiver_id = :me AND withheld IS NOT TRUE)';

/** Goes from person to person, however many messages each of them has. */
const peersOf = (list: string, peer: string, mine: string) => `${list}(peer_id) AS (
  SELECT min(${peer}) FROM zoderer_messages WHERE ${mine} = :me
  UNION ALL
  SELECT (SELECT min(${peer}) FROM zoderer_messages WHERE ${mine} = :me AND ${peer} > peer_id)
  FROM ${list} WHERE peer_id IS NOT NULL)`;

const newestOf = (sender: string, receiver: string) =>
  `SELECT * FROM (SELECT rowid AS number, created_at FROM zoderer_messages
    WHERE sender_id = ${sender} AND receiver_id = ${receiver} AND (${MAY_READ_MESSAGE}) ORDER BY created_at DESC LIMIT 1)`;

const NEWEST_MESSAGES = `
  WITH RECURSIVE ${peersOf('readers', 'receiver_id', 'sender_id')},
    ${peersOf('writers', 'sender_id', 'receiver_id')}
  SELECT zoderer_messages.*, peer_id, (SELECT count(*) FROM zoderer_messages
    WHERE receiver_id = :me AND read = FALSE AND sender_id = peer_id AND withheld IS NOT TRUE) AS unread
  FROM (SELECT peer_id FROM readers UNION SELECT peer_id FROM writers) JOIN zoderer_messages
    ON zoderer_messages.rowid = (SELECT number FROM (
      ${newestOf(':me', 'peer_id')} UNION ALL ${newestOf('peer_id', ':me')}
    ) ORDER BY created_at DESC LIMIT 1)`;

/** The community's tables. A profile has the id of its account, so `:me` is both. */
export const feedTables: Tables = {
  zoderer_profiles: {
    columns: {
      id: text,
      user_id: text,
      nickname,
      constitution: text,
      avatar_url: own('avatar'),
      chenglan_id: own('chenglan_id'),
      updated_at: time,
    },
    unique: [['id'], ['user_id']],
    // Suggestions look at the first rows only: simulated members have the lowest ids.
    order: 'id',
    mayRead: isOpenTo(':me', 'zoderer_profiles.id'),
    insert: {
      columns: ['user_id', 'nickname', 'constitution'],
      always: { id: ':me' },
      may: 'user_id = :me',
    },
    update: { columns: ['nickname', 'constitution'], may: 'user_id = :me' },
  },

  zoderer_posts: {
    columns: {
      id,
      author_id: profile,
      content,
      images: { ...list, isOfFiles: true },
      kind: text,
      topic: text,
      tags: list,
      constitution: text,
      like_count: count('zoderer_likes WHERE post_id = zoderer_posts.id'),
      comment_count: count(
        `zoderer_comments WHERE post_id = zoderer_posts.id AND status = 'active' AND ${IS_HEARD}`,
      ),
      share_count: { type: 'integer', default: '0' },
      status,
      visibility: text,
      // A check-in counts for the day on which it was made.
      created_at: { ...time, waitsAtMost: 7 * 86_400_000 },
      video_url: address,
      video_cover: address,
      video_duration_ms: integer,
      voice_url: address,
      voice_duration_ms: integer,
    },
    unique: [['id']],
    indexes: [
      ['author_id', 'created_at'],
      ['created_at', 'tags'],
      ['kind', 'created_at'],
      ['constitution', 'created_at'],
      ['topic', 'created_at', 'status', 'visibility'],
    ],
    mayRead: MAY_READ_POST,
    insert: {
      columns: [
        'id',
        'author_id',
        'content',
        'images',
        'kind',
        'topic',
        'tags',
        'constitution',
        'visibility',
      ],
      may: `${IS_ID} AND author_id = :me AND kind IN ('checkin', 'plan', 'diagnosis', 'solar', 'help', 'chat')
        AND ${MAY_BE_SAID} AND json_array_length(images) <= ${MOST_IMAGES}
        AND length(coalesce(topic, '')) <= ${LONGEST_TOPIC}
        AND ${isWithinMeasure(300, 'zoderer_posts', 'author_id')}`,
    },
    update: { columns: ['visibility'], may: 'author_id = :me' },
  },

  zoderer_follows: {
    columns: { follower_id: profile, followee_id: profile, created_at: time },
    unique: [['follower_id', 'followee_id']],
    indexes: [['followee_id']],
    mayRead: 'TRUE',
    insert: {
      columns: ['follower_id', 'followee_id'],
      may: `follower_id = :me AND followee_id <> :me
        AND ${isWithinMeasure(500, 'zoderer_follows', 'follower_id')}`,
    },
    mayDelete: 'follower_id = :me',
    effects: [
      notice({ type: 'follow', by: 'new.follower_id', to: 'new.followee_id', about: 'new.followee_id' }),
    ],
  },

  zoderer_likes: {
    columns: { post_id: post, comment_id: comment, user_id: text, created_at: time },
    unique: [
      ['post_id', 'user_id'],
      ['comment_id', 'user_id'],
    ],
    indexes: [['user_id']],
    mayRead: 'user_id = :me',
    insert: {
      columns: ['post_id', 'comment_id', 'user_id'],
      may: `user_id = :me AND (post_id IS NULL) <> (comment_id IS NULL)
        AND (${postIsReadable('zoderer_likes.post_id')} OR ${commentIsReadable('zoderer_likes.comment_id')})`,
    },
    mayDelete: 'user_id = :me',
    effects: [
      notice({
        type: 'like',
        by: 'new.user_id',
        to: ofPost('author_id'),
        about: 'new.post_id',
        post: 'new.post_id',
        preview: ofPost('content'),
      }),
    ],
  },

  zoderer_comments: {
    columns: {
      id,
      post_id: post,
      author_id: profile,
      content,
      reply_to: { ...profile, outlives: true },
      status,
      like_count: count('zoderer_likes WHERE comment_id = zoderer_comments.id'),
      created_at: time,
    },
    unique: [['id']],
    indexes: [
      ['author_id', 'created_at'],
      ['post_id', 'created_at'],
    ],
    mayRead: `${postIsReadable('zoderer_comments.post_id')} AND ${IS_HEARD}`,
    insert: {
      columns: ['id', 'post_id', 'author_id', 'content', 'reply_to'],
      may: `${IS_ID} AND author_id = :me AND ${MAY_BE_SAID} AND ${postIsReadable('zoderer_comments.post_id')}
        AND ${isWithinMeasure(1000, 'zoderer_comments', 'author_id')}`,
    },
    effects: [
      { type: 'comment', to: ofPost('author_id') },
      { type: 'mention', to: 'new.reply_to' },
    ].map(({ type, to }) =>
      notice({
        type,
        by: 'new.author_id',
        to,
        about: 'new.id',
        post: 'new.post_id',
        comment: 'new.id',
        preview: 'new.content',
      }),
    ),
  },

  zoderer_messages: {
    columns: message,
    unique: [['id']],
    indexes: [
      ['sender_id', 'created_at', 'receiver_id'],
      ['receiver_id', 'created_at'],
      ['sender_id', 'receiver_id', 'created_at'],
      ['receiver_id', 'sender_id', 'read', 'withheld'],
      ['receiver_id', 'read', 'created_at'],
    ],
    mayRead: MAY_READ_MESSAGE,
    insert: {
      columns: [
        ...[
          'id',
          'sender_id',
          'receiver_id',
          'content',
          'msg_type',
          'media_url',
          'duration_ms',
          'file_name',
          'file_size',
        ],
        ...['latitude', 'longitude', 'place_name'],
        ...['alert_metric', 'alert_level', 'alert_direction', 'alert_value', 'alert_threshold'],
        ...['alert_at', 'alert_is_test'],
      ],
      // A message to somebody whose account is gone must not count as delivered.
      may: `${IS_ID} AND sender_id = :me
        AND EXISTS (SELECT 1 FROM zoderer_profiles WHERE id = receiver_id AND user_id IS NOT NULL)
        AND CASE WHEN ${IS_TAKEN_ALERT} THEN TRUE
          WHEN alert_metric IS NOT NULL OR (${IS_ALERT} AND ${declinesAlertsOf(RECEIVER, ':me')}) THEN FALSE
          ELSE CASE ${tieSql(':me', RECEIVER)}
          WHEN 'barred' THEN FALSE
          WHEN 'stranger' THEN coalesce(msg_type, 'text') IN ('text', 'emoji', 'system') AND NOT EXISTS (
            SELECT 1 FROM zoderer_messages AS earlier
            WHERE earlier.sender_id = :me AND earlier.receiver_id = ${RECEIVER}
              AND earlier.id <> zoderer_messages.id AND coalesce(earlier.msg_type, 'text') <> 'system')
            AND ${isWithinMeasure(200, 'zoderer_messages', 'sender_id', 'DISTINCT receiver_id')}
          ELSE TRUE END END`,
      corrected: {
        // It looks like a notice of the service: what nobody has asked for, or a stranger writes, is a message like any other.
        msg_type: `CASE WHEN ${IS_TAKEN_ALERT} THEN 'system' WHEN ${IS_ALERT} THEN 'text'
          WHEN msg_type = 'system' AND ${tieSql(':me', RECEIVER)} NOT IN ('relative', 'friend', 'partner')
          THEN 'text' ELSE msg_type END`,
        withheld: `${IS_SILENCED} AND NOT (${IS_TAKEN_ALERT} AND ${IS_MEASURED_ANEW})`,
        // What was measured says enough: whoever is silenced has no words.
        content: `CASE WHEN ${IS_SILENCED} AND alert_metric IS NOT NULL THEN '' ELSE content END`,
      },
    },
    // What was never shown to them they have not read.
    update: { columns: ['read'], may: 'receiver_id = :me AND withheld IS NOT TRUE' },
  },

  /** The newest message with each person. */
  zoderer_conversations: {
    columns: { ...message, peer_id: profile, unread: integer },
    shows: NEWEST_MESSAGES,
    mayRead: isSeenBy(':me', 'zoderer_conversations.peer_id'),
  },

  zoderer_notifications: {
    columns: {
      id,
      user_id: profile,
      actor_id: profile,
      type: text,
      post_id: post,
      comment_id: comment,
      preview: text,
      read: isRead,
      created_at: time,
    },
    unique: [['id']],
    indexes: [['user_id', 'created_at']],
    // Whoever answers a child's comment would write to the child.
    mayRead: `user_id = :me AND ${isSeenBy(':me', 'zoderer_notifications.actor_id')}
      AND ${isOpenTo('zoderer_notifications.actor_id', ':me')}`,
    update: { columns: ['read'], may: 'user_id = :me' },
  },

  zoderer_topics: {
    columns: {
      id: text,
      name: text,
      desc: text,
      post_count: count(`zoderer_posts WHERE topic = zoderer_topics.name AND ${IS_PUBLIC}`),
      kind: text,
    },
    unique: [['id']],
    mayRead: 'TRUE',
    rows: [
      { id: 't-solar', name: '今日五运六气', desc: '天时参合：岁运、司天在泉与当日起居建议', kind: 'solar' },
      { id: 't-checkin', name: '养生打卡', desc: '八段锦、喝水、艾灸、作息——今日功课', kind: 'checkin' },
      { id: 't-plan', name: '方案执行', desc: '食谱、穿搭、五音疗疾、经络跟练的执行记录', kind: 'plan' },
      { id: 't-diag', name: '辨证分享', desc: '四诊合参与五行气质分型辨析心得', kind: 'diagnosis' },
      { id: 't-help', name: '问诊求助', desc: '把身体的小信号说给同气相求的人听', kind: 'help' },
      { id: 't-memo', name: '修心感悟', desc: '一念一得，随手记下，也说给同修听', kind: 'all' },
      { id: 't-comic', name: 'AI 漫画', desc: '把自己的体质与日常画成故事', kind: 'all' },
      { id: 't-persona', name: '数字人形象', desc: '晒一晒你的五行形象', kind: 'all' },
    ],
  },

  zoderer_reports: {
    columns: { reporter_id: text, target_type: text, target_id: text, reason: text, created_at: time },
    indexes: [['reporter_id', 'created_at']],
    mayRead: 'FALSE',
    insert: {
      columns: ['reporter_id', 'target_type', 'target_id', 'reason'],
      may: `reporter_id = :me AND ${isWithinMeasure(100, 'zoderer_reports', 'reporter_id')}`,
    },
    whenInserted: printReports,
  },
};
