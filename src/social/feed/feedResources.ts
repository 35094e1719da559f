import { queryClient } from '@/core/requests/queryClient';
import { markStale, ownResource, showChanged, type ResourceKey } from '@/core/requests/resource';
import type { Page, PagesSource } from '@/core/requests/usePages';

import { fetchDmConversations, markDmRead } from '../messages/conversations';
import { fetchDmUnreadTotal } from '../messages/directMessages';
import type { DmConversation } from '../messages/dmRecords';

import { fetchMarkStats } from './checkins';
import { fetchComments, postComment } from './comments';
import { ensureProfile, findMyProfileId } from './feedClient';
import { fetchAuthorPosts, fetchFeed, fetchPostById, fetchTopics, type FeedTab } from './feedPages';
import type {
  FeedPage,
  PlaceNames,
  ZodererAuthor,
  ZodererComment,
  ZodererIdentity,
  ZodererNotification,
  ZodererPost,
} from './feedRecords';
import { fetchNotifications, markNotificationsRead } from './interactionNotices';
import {
  fetchFollowingIds,
  fetchFollowList,
  fetchProfileById,
  fetchProfileStats,
  fetchSuggestedPeers,
  toggleFollow,
  type FollowKind,
} from './people';
import type { PublishFailure } from './publishing';
import { toggleCommentLike, toggleLike } from './reactions';

/** All that is read of the community. */
export const COMMUNITY = 'community';
/** It is read in somebody's name, whose likes, follows and kept posts stand in it; guests read it too. */
export const inCommunity = <T>(key: ResourceKey, load: () => Promise<T>) =>
  ownResource([COMMUNITY, ...key], load, { isForGuests: true });
const POSTS = 'posts';
const PEOPLE = 'people';
const COMMENTS = 'comments';
/** What the user is to others: it changes with whom they follow. */
export const STANDING = 'standing';

type Words = Parameters<typeof postComment> extends [string, ...infer Rest] ? Rest : never;

export type PostPage = Page<ZodererPost> & Pick<FeedPage, 'source'>;

const pageOf = ({ posts, ...page }: FeedPage): PostPage => ({ items: posts, ...page });

type Narrowed = { topic?: string; place?: PlaceNames | null };

export const streamOf = (
  tab: FeedTab,
  { topic, place }: Narrowed = {},
): PagesSource<ZodererPost, PostPage> => ({
  key: [COMMUNITY, POSTS, tab, { topic, place: place ?? undefined }],
  load: async (page) => pageOf(await fetchFeed(tab, { topic, place, page })),
  idOf: ({ id }) => id,
  isOwn: true,
  isForGuests: true,
});

export const worksOf = (profileId: string, isMe: boolean): PagesSource<ZodererPost, PostPage> => ({
  key: [COMMUNITY, POSTS, 'of', profileId, isMe],
  load: async (page) => pageOf(await fetchAuthorPosts(profileId, page, isMe)),
  idOf: ({ id }) => id,
  isOwn: true,
  isForGuests: true,
});

export const postOf = (id: string) => inCommunity([POSTS, 'one', id], () => fetchPostById(id));

export const commentsOf = (postId: string) => inCommunity([COMMENTS, postId], () => fetchComments(postId));

export const TOPICS = inCommunity(['topics'], fetchTopics);
export const MARK_STATS = inCommunity(['marks'], fetchMarkStats);
export const SUGGESTED_PEERS = inCommunity([PEOPLE, 'suggested'], () => fetchSuggestedPeers());

export const memberProfileOf = (id: string) => inCommunity([PEOPLE, 'one', id], () => fetchProfileById(id));
export const statsOf = (id: string, isMe: boolean) =>
  inCommunity([PEOPLE, 'stats', id, isMe], () => fetchProfileStats(id, isMe));
export const followsOf = (id: string, kind: FollowKind) =>
  inCommunity([PEOPLE, kind, id], () => fetchFollowList(id, kind));
export const MY_FOLLOWS = inCommunity([PEOPLE, 'mine'], fetchFollowingIds);

/** Those whom the user follows, as people. */
export const FOLLOWED = inCommunity([PEOPLE, 'followed'], async () => {
  const me = await findMyProfileId();
  return me ? fetchFollowList(me, 'following') : [];
});

export const DM_CONVERSATIONS = inCommunity(['conversations'], fetchDmConversations);

/** Those who follow each other, then those with whom the user has written. */
export const FRIENDS = inCommunity([PEOPLE, 'friends'], async () => {
  const me = await findMyProfileId();
  const [mutual, conversations] = await Promise.all([
    me ? fetchFollowList(me, 'mutual') : [],
    fetchDmConversations(),
  ]);
  const friends = new Map<string, ZodererAuthor>();
  for (const person of [...mutual, ...conversations.map(({ peer }) => peer)]) {
    if (person.id) friends.set(person.id, person);
  }
  return [...friends.values()];
});

/** The id of the user's own page, who is greeted in the community by this name. */
export const myProfileOf = ({ nickname, constitution = null }: ZodererIdentity) =>
  inCommunity([PEOPLE, 'me', nickname, constitution], () => ensureProfile(nickname, constitution));

/** Null for who has never been there. */
export const MY_PROFILE_ID = inCommunity([PEOPLE, 'me'], findMyProfileId);

/** How much has happened to the user that they have not seen. */
export const NEWS = inCommunity(['news'], async () => {
  const [notices, messages] = await Promise.all([fetchNotifications(), fetchDmUnreadTotal()]);
  return notices.filter(({ read }) => !read).length + messages;
});
export const newsAreSeen = () => showChanged(NEWS, () => 0);

export type Inbox = { notices: ZodererNotification[]; conversations: DmConversation[] };

export const SOCIAL_INBOX = inCommunity(['inbox'], async (): Promise<Inbox> => {
  const [notices, conversations] = await Promise.all([fetchNotifications(), fetchDmConversations()]);
  return { notices, conversations };
});

/** Marks what was shown as read. On screen it stays new until the user comes back to it. */
export async function inboxIsSeen({ notices, conversations }: Inbox): Promise<void> {
  if (notices.some(({ read }) => !read)) await markNotificationsRead();
  const unread = conversations.filter((conversation) => conversation.unread > 0);
  await Promise.all(unread.map(({ peer }) => markDmRead(peer.id)));
  await queryClient.invalidateQueries({ queryKey: SOCIAL_INBOX.key, refetchType: 'none' });
}

/** Now that the backend answers again: what could not be loaded for what is on screen. */
export const retryFailed = () =>
  queryClient.refetchQueries({
    queryKey: [COMMUNITY],
    type: 'active',
    predicate: ({ state }) => state.status === 'error',
  });

/** What a post changes: the streams, the topics with their counts, the check-ins. */
export const postsAreStale = () => queryClient.invalidateQueries({ queryKey: [COMMUNITY] });

/** Follows a member, or leaves them; that shows at once. Rejects when it did not get through. */
export async function switchFollow(profileId: string, isFollowing: boolean): Promise<void> {
  const follows = await toggleFollow(profileId, isFollowing);
  showChanged(MY_FOLLOWS, (ids) =>
    follows ? ids && [...ids, profileId] : ids?.filter((id) => id !== profileId),
  );
  void markStale(MY_FOLLOWS);
  showChanged(SUGGESTED_PEERS, (peers) => peers?.filter(({ id }) => !follows || id !== profileId));
  for (const changed of [[POSTS, 'follow'], [STANDING]])
    void queryClient.invalidateQueries({ queryKey: [COMMUNITY, ...changed] });
}

/** Answers a post, or somebody below it; resolves to the reason when the words do not stand there now. */
export async function writeComment(postId: string, ...words: Words): Promise<PublishFailure | undefined> {
  const comment = await postComment(postId, ...words);
  if (typeof comment === 'string') return comment;
  showChanged(commentsOf(postId), (comments = []) => [...comments, comment]);
  changeAll<ZodererPost>(POSTS, postId, (post) => ({ ...post, commentCount: post.commentCount + 1 }));
}

/** Likes a post, or takes it back. That shows at once wherever it stands, and holds until it is loaded again. */
export function switchLike(post: ZodererPost): Promise<unknown> {
  changeAll<ZodererPost>(POSTS, post.id, liked);
  return toggleLike(post.id, post.likedByMe);
}

export function switchCommentLike(comment: ZodererComment): Promise<unknown> {
  changeAll<ZodererComment>(COMMENTS, comment.id, liked);
  return toggleCommentLike(comment.id, comment.likedByMe);
}

/** It can be seen by all now. */
export const showPublic = (postId: string) =>
  changeAll<ZodererPost>(POSTS, postId, (post) => ({ ...post, visibility: 'public' }));

const liked = <T extends { likedByMe: boolean; likeCount: number }>(one: T): T => ({
  ...one,
  likedByMe: !one.likedByMe,
  likeCount: Math.max(0, one.likeCount + (one.likedByMe ? -1 : 1)),
});

type Loaded<T> = T | readonly T[] | { pages: Page<T>[] } | null | undefined;

function changeAll<T extends { id: string }>(
  what: typeof POSTS | typeof COMMENTS,
  id: string,
  change: (one: T) => T,
) {
  const inList = (list: readonly T[]) => list.map((one) => (one.id === id ? change(one) : one));
  const changed = (loaded: Loaded<T>): Loaded<T> => {
    if (!loaded) return loaded;
    if (Array.isArray(loaded)) return inList(loaded as T[]);
    if ('pages' in loaded) {
      return { ...loaded, pages: loaded.pages.map((page) => ({ ...page, items: inList(page.items) })) };
    }
    const one = loaded as T;
    return one.id === id ? change(one) : one;
  };
  queryClient.setQueriesData({ queryKey: [COMMUNITY, what] }, changed);
}
