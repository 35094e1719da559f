// First: it puts the phones in place.
import { phone, records } from '../testing/communityPhones';
import { familyOf } from '../archive/family';
import { CHECKIN_ITEMS, fetchMarkStats, publishCheckin } from '@/social/feed/checkins';
import { fetchComments, postComment } from '@/social/feed/comments';
import { fetchAuthorPosts, fetchFeed } from '@/social/feed/feedPages';
import { fetchFollowList, fetchProfileStats, toggleFollow } from '@/social/feed/people';
import { publishMemoToFeed, publishPost, saveMemoToZoderer } from '@/social/feed/publishing';
import { toggleLike } from '@/social/feed/reactions';
import { fetchDmConversations, markDmRead } from '@/social/messages/conversations';
import { fetchDmMessages, fetchDmUnreadTotal, sendDmMessage } from '@/social/messages/directMessages';
import { fetchSeenAlerts, fetchUnreadAlerts, markAlertsRead } from '@/social/messages/receivedAlerts';

const NAMES = { ann: '安安', bob: '宝哥', cat: '小满', eve: '夏娃' };

/** Takes up somebody's phone, and gives who they are. */
function as(id: keyof typeof NAMES) {
  phone.handTo(id);
  return { id, nickname: NAMES[id] };
}

const draft = (content: string, more: object = {}) => ({
  content,
  images: [],
  kind: 'chat' as const,
  ...more,
});
const contents = (rows: { content: string }[]) => rows.map(({ content }) => content);

beforeAll(async () => {
  for (const id of ['ann', 'bob'] as const) await publishPost(draft(`${id}来了`), as(id));
});
afterEach(() => (phone.network = 'good'));

test('a post whose answer got lost stands in the community once, with the comment that it got meanwhile', async () => {
  const ann = as('ann');
  phone.network = 'loses answers';
  const result = await publishPost(draft('今晚早睡'), ann);
  expect(result).toMatchObject({ ok: true, source: 'local', post: { author: { nickname: '安安' } } });
  const postId = result.ok ? result.post.id : '';
  await postComment(postId, '说到做到', ann);
  expect(contents((await fetchFeed('recommend')).posts)).toContain('今晚早睡');

  phone.network = 'good';
  await fetchFeed('recommend');
  as('bob');
  const { posts } = await fetchFeed('recommend');
  expect(contents(posts)).toEqual(['今晚早睡', 'bob来了', 'ann来了']);
  expect(contents(await fetchComments(posts[0].id))).toEqual(['说到做到']);
  expect(posts[0].id).toBe(postId);
});

test('messages wait for the network, and a chat stays full without it', async () => {
  const bob = as('bob');
  await sendDmMessage({ receiverId: 'ann', content: '在吗' }, bob);
  const ann = as('ann');
  expect(await fetchDmUnreadTotal()).toBe(1);
  await fetchDmMessages('bob');

  phone.network = 'gone';
  expect(await sendDmMessage({ receiverId: 'bob', content: '刚在电梯里' }, ann)).toMatchObject({
    delivery: 'waiting',
  });
  expect(contents(await fetchDmMessages('bob'))).toEqual(['在吗', '刚在电梯里']);
  expect(await fetchDmConversations()).toMatchObject([{ lastMessage: '刚在电梯里' }]);

  phone.network = 'good';
  await markDmRead('bob');
  expect(await fetchDmConversations()).toMatchObject([
    { peer: { nickname: '宝哥' }, lastMessage: '刚在电梯里', unread: 0 },
  ]);
  as('bob');
  expect(contents(await fetchDmMessages('ann'))).toEqual(['在吗', '刚在电梯里']);
  expect(await fetchDmMessages('x),id.neq.(y')).toEqual([]);
});

test('a message that the community never takes is not delivered, and holds up no other', async () => {
  const ann = as('ann');
  phone.network = 'gone';
  await sendDmMessage({ receiverId: 'nobody', content: '你好' }, ann);
  await sendDmMessage({ receiverId: 'bob', content: '到家了' }, ann);
  phone.network = 'good';
  expect(await fetchDmMessages('nobody')).toMatchObject([{ content: '你好', delivery: 'refused' }]);
  const sent = (await fetchDmMessages('bob')).at(-1)!;
  expect(sent.content).toBe('到家了');
  expect(sent.delivery).toBeUndefined();
});

test('only friends and relatives can send what looks like a notice of the service', async () => {
  const bob = as('bob');
  const kindSeenBy = async (id: keyof typeof NAMES) => {
    await sendDmMessage({ receiverId: id, content: '账号异常', msgType: 'system' }, bob);
    as(id);
    const { msgType } = (await fetchDmMessages('bob')).at(-1)!;
    return msgType;
  };
  expect(await kindSeenBy('ann')).toBe('text');
  await toggleFollow('bob', false);
  as('bob');
  await toggleFollow('ann', false);
  expect(await kindSeenBy('ann')).toBe('system');
  await toggleFollow('bob', true);
  const { id } = familyOf(records.of('bob')).put({ name: '安安', relation: '妹妹', userId: 'ann' });
  as('bob');
  expect(await kindSeenBy('ann')).toBe('system');
  familyOf(records.of('bob')).remove(id);
  familyOf(records.of('ann')).put({ name: '宝哥', relation: '哥哥', userId: 'bob' });
  as('bob');
  expect(await kindSeenBy('ann')).toBe('system');
});

test('only relatives and those who have agreed are told of a health alert, until they have read it', async () => {
  const alert = { metric: 'heartRate', level: 'critical', direction: 'high', threshold: 150 };
  const measured = { ...alert, value: 158, at: Date.now(), isTest: false };
  const tell = async (from: keyof typeof NAMES, to: keyof typeof NAMES) => {
    const me = as(from);
    const draft = { receiverId: to, content: '心率偏高', alert: measured };
    const { delivery } = await sendDmMessage(draft, me);
    as(to);
    return { delivery, found: await fetchUnreadAlerts() };
  };
  expect(await tell('bob', 'ann')).toEqual({ delivery: 'refused', found: [] });
  for (const id of ['ann', 'cat']) records.of('bob').many('alert-recipients').put({}, { id });
  expect(await tell('bob', 'ann')).toMatchObject({ delivery: undefined, found: [{ alert: measured }] });
  await markAlertsRead(await fetchUnreadAlerts());
  expect(await fetchUnreadAlerts()).toEqual([]);

  await publishPost(draft('小满来了'), as('cat'));
  expect(await tell('bob', 'cat')).toEqual({ delivery: 'refused', found: [] });
  records.of('cat').many('alert-senders').put({ answer: 'yes' }, { id: 'bob' });
  expect(await tell('bob', 'cat')).toMatchObject({ delivery: undefined, found: [{ alert: measured }] });

  // Of a notice in one line nobody is warned; an older app's alert is words in several.
  const older = '【澄岚健康预警】宝哥 体征异常\n紧急 · 【紧急】心率偏高：152bpm（阈值 150bpm）';
  const me = as('bob');
  for (const content of ['宝哥换了头像', older])
    await sendDmMessage({ receiverId: 'ann', content, msgType: 'system' }, me);
  as('ann');
  expect(await fetchUnreadAlerts()).toMatchObject([{ content: older, alert: null }]);
  as('bob');
  expect(await fetchSeenAlerts()).toEqual([{ by: 'ann', metric: 'heartRate', at: measured.at }]);
});

test('a memo is its author’s own until it is published', async () => {
  const ann = as('ann');
  phone.network = 'loses answers';
  const saved = await saveMemoToZoderer({ text: '慢即是快', tags: ['灵感'] }, ann);
  const id = saved.ok ? saved.post.id : '';
  as('bob');
  phone.network = 'good';
  expect(contents((await fetchAuthorPosts('ann')).posts)).not.toContain('慢即是快');
  as('ann');
  expect(await publishMemoToFeed(id)).toBe(true);
  as('bob');
  expect((await fetchAuthorPosts('ann')).posts[0]).toMatchObject({
    content: '慢即是快',
    topic: '修心感悟',
    tags: ['快速记忆', '灵感'],
  });
});

test('people meet by likes, follows and places', async () => {
  const ann = as('ann');
  const place = { town: '滨江', city: '杭州' };
  await publishCheckin(CHECKIN_ITEMS[0], ann, place);
  expect(await fetchMarkStats()).toMatchObject({ total: 1, streak: 1, todayDone: true });
  as('bob');
  const { posts } = await fetchFeed('place', { place: { town: '西湖', city: '杭州' } });
  expect(posts).toMatchObject([{ kind: 'checkin', tags: ['印记', '八段锦', '滨江', '杭州'] }]);
  await toggleLike(posts[0].id, false);
  await toggleFollow('ann', false);
  expect((await fetchFeed('follow')).posts[0]).toMatchObject({ likedByMe: true, likeCount: 1 });

  as('ann');
  await toggleFollow('bob', false);
  expect(await fetchFollowList('ann', 'mutual')).toMatchObject([{ id: 'bob', nickname: '宝哥' }]);
  expect(await fetchProfileStats('ann')).toMatchObject({ likesGot: 1, followers: 1, mutual: 1 });
});

test('claims of cures reach nobody', async () => {
  const bob = as('bob');
  expect(await publishPost(draft('此方根治失眠'), bob)).toEqual({ ok: false, reason: 'banned' });
  expect(await postComment('any', '这是神药', bob)).toBe('banned');
});

test('a stranger has one text until there is an answer', async () => {
  const eve = as('eve');
  const send = (draft: object) => sendDmMessage({ receiverId: 'ann', ...draft }, eve);
  expect((await send({ msgType: 'image', mediaUrl: 'https://x.example/1.png' })).delivery).toBe('refused');
  expect((await send({ content: '你好' })).delivery).toBeUndefined();
  expect((await send({ content: '在吗？' })).delivery).toBe('refused');
  const ann = as('ann');
  await sendDmMessage({ receiverId: 'eve', content: '你是？' }, ann);
  as('eve');
  expect((await send({ msgType: 'image', mediaUrl: 'http://here/uploads/1.png' })).delivery).toBeUndefined();
});

test('of whoever is silenced nothing arrives, neither then nor later, and they do not notice', async () => {
  const silenced = records.of('ann').many('silenced');
  const posted = await publishPost(draft('今天也练了'), as('ann'));
  const postId = posted.ok ? posted.post.id : '';
  silenced.put({}, { id: 'bob' });

  const bob = as('bob');
  await sendDmMessage({ receiverId: 'ann', content: '你躲不掉的' }, bob);
  await postComment(postId, '又是你', bob);
  expect(contents(await fetchDmMessages('ann'))).toContain('你躲不掉的');
  expect(contents(await fetchComments(postId))).toEqual(['又是你']);

  for (const reader of ['eve', 'ann'] as const) {
    as(reader);
    expect(await fetchComments(postId)).toEqual([]);
  }
  expect((await fetchDmConversations()).map(({ peer }) => peer.id)).not.toContain('bob');
  silenced.remove('bob');
  expect(contents(await fetchDmMessages('bob'))).not.toContain('你躲不掉的');
});
