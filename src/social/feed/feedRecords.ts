import { fieldsOf, textsOf } from '@/core/requests/replyFields';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';

/** Rows of every paged read. */
export const ZODERER_PAGE_SIZE = 20;
export const ZODERER_MEDICAL_DISCLAIMER = zh(
  '社区内容为个人养生经验分享，仅供参考，不构成医疗诊断；身体不适请及时就医。',
);
/** Notes to oneself are posts under this topic. */
export const MEMO_TOPIC = '修心感悟';
/** The name of somebody who has given none. */
export const NAMELESS = zh('澄岚道友');

/** The name of whoever has closed their account, beside the words that others keep of them. */
export const GONE = zh('对方已注销');

/** A person of the community, who has an id there beside the one of the account. */
export interface ZodererAuthor {
  id: string;
  /** The user's public number. */
  chenglanId?: string | null;
  nickname: string;
  avatarUrl: string | null;
  constitution: string | null;
}

export type ZodererPostKind =
  'checkin' | 'plan' | 'diagnosis' | 'solar' | 'help' | 'chat' | 'persona' | 'comic' | 'music' | 'aroma';

export type PostVisibility = 'public' | 'private';

/** What the device still keeps of the user's own: it waits for the network, or the backend will never take it. */
export type Delivery = 'waiting' | 'refused';

export interface ZodererPost {
  id: string;
  delivery?: Delivery;
  author: ZodererAuthor;
  content: string;
  images: string[];
  kind: ZodererPostKind;
  topic: string | null;
  tags: string[];
  likeCount: number;
  commentCount: number;
  shareCount: number;
  likedByMe: boolean;
  createdAt: number;
  videoUrl?: string | null;
  videoCover?: string | null;
  videoDurationMs?: number | null;
  voiceUrl?: string | null;
  voiceDurationMs?: number | null;
  visibility: PostVisibility;
}

export interface ZodererComment {
  id: string;
  delivery?: Delivery;
  postId: string;
  author: ZodererAuthor;
  content: string;
  /** Whom it answers. */
  replyTo: string | null;
  replyToNickname: string | null;
  likeCount: number;
  likedByMe: boolean;
  createdAt: number;
}

export interface ZodererNotification {
  id: string;
  type: 'like' | 'comment' | 'follow' | 'mention';
  actor: ZodererAuthor;
  postId: string | null;
  commentId: string | null;
  preview: string;
  read: boolean;
  createdAt: number;
}

export interface ZodererTopic {
  id: string;
  name: string;
  desc: string;
  postCount: number;
  kind: string;
}

/** Who posts, as the account knows them: `id` is the account's, or a placeholder when nobody is signed in. */
export interface ZodererIdentity {
  id: string;
  nickname: string;
  avatarUrl?: string | null;
  constitution?: string | null;
}

/** The short names by which local posts are found. */
export interface PlaceNames {
  town?: string | null;
  city?: string | null;
}

export interface FeedPage {
  posts: ZodererPost[];
  hasMore: boolean;
  /** "local" when the backend did not answer. */
  source: 'cloud' | 'local';
}

/** The columns of a person within another row. */
export const PERSON_COLUMNS = '(id, nickname, avatar_url, constitution, chenglan_id)';

/** Numbers may come as texts; what is none gives `otherwise`, and null is 0. */
export function numberIn(value: unknown, otherwise = 0): number {
  const number = value === undefined ? NaN : Number(value);
  return Number.isFinite(number) ? number : otherwise;
}

export const idIn = (value: unknown): string => String(value ?? '');

export const textOrNull = (value: unknown): string | null => (typeof value === 'string' ? value : null);

const durationIn = (value: unknown) => (value === undefined || value === null ? null : numberIn(value));

export function mapAuthor(row: unknown): ZodererAuthor {
  const { id, chenglan_id, nickname, avatar_url, constitution } = fieldsOf(row);
  return {
    id: idIn(id),
    chenglanId: textOrNull(chenglan_id) || null,
    nickname: nickname === GONE ? tg(GONE) : String(nickname ?? NAMELESS),
    avatarUrl: textOrNull(avatar_url),
    constitution: textOrNull(constitution),
  };
}

export function mapPost(row: unknown, liked: ReadonlySet<string>): ZodererPost {
  const fields = fieldsOf(row);
  const id = idIn(fields.id);
  return {
    id,
    author: mapAuthor(fields.author),
    content: String(fields.content ?? ''),
    images: textsOf(fields.images),
    kind: (fields.kind ?? 'chat') as ZodererPostKind,
    topic: textOrNull(fields.topic),
    tags: textsOf(fields.tags),
    likeCount: numberIn(fields.like_count),
    commentCount: numberIn(fields.comment_count),
    shareCount: numberIn(fields.share_count),
    likedByMe: liked.has(id),
    createdAt: numberIn(fields.created_at, Date.now()),
    videoUrl: textOrNull(fields.video_url),
    videoCover: textOrNull(fields.video_cover),
    videoDurationMs: durationIn(fields.video_duration_ms),
    voiceUrl: textOrNull(fields.voice_url),
    voiceDurationMs: durationIn(fields.voice_duration_ms),
    visibility: fields.visibility === 'private' ? 'private' : 'public',
  };
}
