import type { AddressInfo } from 'node:net';
import { DatabaseSync } from 'node:sqlite';
import { createAdaptorServer, type ServerType } from '@hono/node-server';
import { createClient } from '@supabase/supabase-js';
import { Hono } from 'hono';
import { openRecords } from '../core/records';
import { tablesRoutes } from './tablesRoutes';

const PUBLIC_KEY = 'public-key';
const PERSON = '(id, nickname, avatar_url, constitution, chenglan_id)';
const PUBLIC = 'visibility.eq.public,visibility.is.null';

let server: ServerType;
let db: DatabaseSync;

/** The official client, signed in as this user or as nobody. */
function as(userId = PUBLIC_KEY) {
  const { port } = server.address() as AddressInfo;
  return createClient(`http://127.0.0.1:${port}`, PUBLIC_KEY, { accessToken: async () => userId });
}

beforeAll(async () => {
  db = new DatabaseSync(':memory:');
  db.exec('PRAGMA foreign_keys = ON');
  openRecords(db).of('bob').one('profile').write({ nickname: '宝哥' });
  // A token is its user's id here.
  const identify = (token?: string) =>
    token ? { userId: token, sessionId: '', expiresAt: 0, isRecovering: false } : undefined;
  server = createAdaptorServer({ fetch: new Hono().route('/rest/v1', tablesRoutes({ db, identify })).fetch });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  for (const id of ['ann', 'bob', 'eve']) await rename(id, id).throwOnError();
});

afterAll(() => server.close());

const rename = (id: string, nickname: string, by = id) =>
  as(by)
    .from('zoderer_profiles')
    .upsert({ user_id: id, nickname, constitution: null, updated_at: 1 }, { onConflict: 'user_id' })
    .select('id');

let time = 0;

async function publish(author: string, content: string, more: object = {}): Promise<string> {
  const row = { author_id: author, content, kind: 'chat', like_count: 9, created_at: (time += 1), ...more };
  const { data } = await as(author).from('zoderer_posts').insert(row).select('id').single().throwOnError();
  return data.id;
}

describe('posts', () => {
  const QUOTED = '炖汤, "小火" (慢)';

  const posts = (userId?: string) =>
    as(userId)
      .from('zoderer_posts')
      .select(`*, author:zoderer_profiles!zoderer_posts_author_id_fkey${PERSON}`)
      .order('created_at', { ascending: false });

  beforeAll(async () => {
    await publish('ann', '走路', {
      kind: 'checkin',
      topic: '养生打卡',
      tags: ['印记', '海淀'],
      visibility: 'public',
    });
    await publish('bob', QUOTED, { constitution: '气虚质', tags: ['海淀区'] });
    await publish('ann', '只给自己', { visibility: 'private' });
  });

  test.each<
    [string, (all: ReturnType<typeof posts>) => PromiseLike<{ data: { content: string }[] | null }>, string[]]
  >([
    ['all that is public', (all) => all.eq('status', 'active').or(PUBLIC).range(0, 19), [QUOTED, '走路']],
    ['the next page', (all) => all.eq('status', 'active').or(PUBLIC).range(1, 20), ['走路']],
    ['a kind', (all) => all.eq('kind', 'checkin'), ['走路']],
    ['a place by its whole name', (all) => all.contains('tags', ['海淀']), ['走路']],
    ['some authors', (all) => all.in('author_id', ['bob', 'x,ann', 'y)']), [QUOTED]],
    ['a text with signs of the query language', (all) => all.eq('content', QUOTED), [QUOTED]],
    [
      'groups of filters',
      (all) => all.or('and(kind.eq.chat,constitution.not.is.null),topic.eq."a,b"'),
      [QUOTED],
    ],
    ['all but some', (all) => all.not('kind', 'in', '(checkin,plan)'), [QUOTED]],
    ['a part of the text', (all) => all.like('content', '%路'), ['走路']],
  ])('are found by %s', async (_, ask, contents) => {
    const { data } = await ask(posts());
    expect(data?.map(({ content }) => content)).toEqual(contents);
  });

  it('hold their author as the own profile says, and values in their types', async () => {
    const { data } = await posts().eq('author_id', 'bob').single();
    expect(data).toMatchObject({
      author: { id: 'bob', nickname: '宝哥' },
      like_count: 0,
      tags: ['海淀区'],
      topic: null,
    });
  });

  it('are hidden while private, also from counts, whatever the filter says', async () => {
    const count = async (userId?: string) => {
      const head = as(userId).from('zoderer_posts').select('*', { count: 'exact', head: true });
      return (await head.eq('author_id', 'ann').or(`${PUBLIC},visibility.eq.private`)).count;
    };
    expect([await count('ann'), await count('eve'), await count()]).toEqual([2, 1, 1]);
    expect((await posts('eve').eq('visibility', 'private')).data).toEqual([]);
  });

  it('change their visibility alone, by their author alone', async () => {
    const id = await publish('ann', '先藏着', { visibility: 'private' });
    const change = (userId: string, changes: object) =>
      as(userId).from('zoderer_posts').update(changes).eq('id', id);
    await change('eve', { visibility: 'public' });
    expect((await posts('eve').eq('id', id)).data).toEqual([]);
    expect((await change('ann', { content: '改了' })).error?.code).toBe('42501');
    await change('ann', { visibility: 'public' });
    expect((await posts('eve').eq('id', id)).data).toMatchObject([{ content: '先藏着' }]);
  });
});

it('keeps a constitution that the next greeting leaves out', async () => {
  const greet = (constitution: string | null) =>
    as('eve')
      .from('zoderer_profiles')
      .upsert({ user_id: 'eve', nickname: 'eve', constitution, updated_at: 2 }, { onConflict: 'user_id' })
      .throwOnError();
  await greet('木形之人');
  await greet(null);
  const { data } = await as().from('zoderer_profiles').select('constitution').eq('id', 'eve').single();
  expect(data).toEqual({ constitution: '木形之人' });
});

it('follows people both ways', async () => {
  const follows = as('eve').from('zoderer_follows');
  await follows.insert({ follower_id: 'eve', followee_id: 'ann', created_at: 1 }).throwOnError();
  const followers = (name: string, column: string, id: string) =>
    as()
      .from('zoderer_follows')
      .select(`${name}:zoderer_profiles!zoderer_follows_${name}_id_fkey${PERSON}`)
      .eq(column, id);
  expect((await followers('followee', 'follower_id', 'eve')).data).toMatchObject([
    { followee: { id: 'ann' } },
  ]);
  expect((await followers('follower', 'followee_id', 'ann')).data).toMatchObject([
    { follower: { id: 'eve' } },
  ]);
  await follows.delete().eq('follower_id', 'eve').eq('followee_id', 'ann');
  expect((await followers('follower', 'followee_id', 'ann')).data).toEqual([]);
});

it('counts likes and comments, and tells the author once', async () => {
  const post = await publish('ann', '数一数', { topic: '方案执行' });
  const like = () => as('eve').from('zoderer_likes').insert({ post_id: post, user_id: 'eve', created_at: 1 });
  const unlike = () => as('eve').from('zoderer_likes').delete().eq('post_id', post).eq('user_id', 'eve');
  await like();
  expect((await like()).error?.code).toBe('23505');
  await unlike();
  await like();
  const comment = { post_id: post, author_id: 'eve', content: '好', reply_to: 'bob', created_at: 2 };
  await as('eve').from('zoderer_comments').insert(comment).select('id').single().throwOnError();

  const { data } = await as().from('zoderer_posts').select('like_count, comment_count').eq('id', post);
  expect(data).toEqual([{ like_count: 1, comment_count: 1 }]);
  const { data: topics } = await as()
    .from('zoderer_topics')
    .select('*')
    .order('post_count', { ascending: false })
    .limit(2);
  expect(topics).toMatchObject([{ post_count: 1 }, { post_count: 1 }]);
  const notices = async (userId: string) =>
    (
      await as(userId)
        .from('zoderer_notifications')
        .select('type, preview')
        .eq('post_id', post)
        .order('created_at')
    ).data;
  expect(await notices('ann')).toEqual([
    { type: 'like', preview: '数一数' },
    { type: 'comment', preview: '好' },
  ]);
  expect(await notices('bob')).toEqual([{ type: 'mention', preview: '好' }]);
});

it('passes messages between two people, read by the receiver alone', async () => {
  const message = { sender_id: 'ann', receiver_id: 'bob', content: '在吗', latitude: 30.2, created_at: 5 };
  await as('ann').from('zoderer_messages').insert(message).throwOnError();
  const unread = async (userId: string) =>
    (await as(userId).from('zoderer_messages').select('*', { count: 'exact', head: true }).eq('read', false))
      .count;
  const markRead = (userId: string) =>
    as(userId).from('zoderer_messages').update({ read: true }).eq('read', false);
  await markRead('ann');
  expect([await unread('bob'), await unread('eve')]).toEqual([1, 0]);
  await markRead('bob');
  const { data } = await as('bob')
    .from('zoderer_messages')
    .select(`latitude, read, peer_send:zoderer_profiles!zoderer_messages_sender_id_fkey${PERSON}`)
    .or('and(sender_id.eq.ann,receiver_id.eq.bob),and(sender_id.eq.bob,receiver_id.eq.ann)');
  expect(data).toMatchObject([{ latitude: 30.2, read: true, peer_send: { id: 'ann' } }]);
});

it('shows the newest message with each person, and how many of theirs are unread', async () => {
  const write = (from: string, to: string, content: string) =>
    as(from).from('zoderer_messages').insert({ sender_id: from, receiver_id: to, content }).throwOnError();
  for (const id of ['kim', 'lee', 'max']) await rename(id, id).throwOnError();
  await write('lee', 'kim', '一');
  await write('kim', 'lee', '在');
  await write('lee', 'kim', '二');
  await write('kim', 'lee', '三');
  await write('max', 'kim', '四');
  await write('max', 'lee', '五');
  const { data } = await as('kim')
    .from('zoderer_conversations')
    .select('content, unread, peer:zoderer_profiles!zoderer_conversations_peer_id_fkey(id)')
    .order('created_at', { ascending: false });
  expect(data).toEqual([
    { content: '四', unread: 1, peer: { id: 'max' } },
    { content: '三', unread: 2, peer: { id: 'lee' } },
  ]);
});

test.each<[string, string, object]>([
  ['post as another', 'zoderer_posts', { author_id: 'ann', content: 'x', kind: 'chat' }],
  ['post what the service makes', 'zoderer_posts', { author_id: 'eve', content: 'x', kind: 'music' }],
  [
    'write in the name of another',
    'zoderer_messages',
    { sender_id: 'ann', receiver_id: 'bob', content: 'x' },
  ],
  ['promise a cure', 'zoderer_posts', { author_id: 'eve', content: '三天根治', kind: 'chat' }],
  [
    'learn by a picture who reads',
    'zoderer_posts',
    { author_id: 'eve', content: 'x', kind: 'chat', images: ['https://a.test/1.png'] },
  ],
  ['follow oneself', 'zoderer_follows', { follower_id: 'eve', followee_id: 'eve' }],
  ['make up a notice', 'zoderer_notifications', { user_id: 'ann', actor_id: 'eve', type: 'like' }],
])('nobody can %s', async (_, table, row) => {
  expect((await as('eve').from(table).insert(row)).error?.code).toBe('42501');
});

it('shows of older rows only what is kept here', async () => {
  const id = await publish('ann', '旧照片');
  const kept = 'https://here.invalid/uploads/1.png';
  db.prepare('UPDATE zoderer_posts SET images = ?, voice_url = ? WHERE id = ?').run(
    JSON.stringify(['https://a.test/1.png', kept]),
    'https://a.test/1.mp3',
    id,
  );
  const { data } = await as('bob').from('zoderer_posts').select('images, voice_url').eq('id', id).single();
  expect(data).toEqual({ images: [kept], voice_url: null });
});

it('lets nobody rename another or touch what is hidden', async () => {
  expect((await rename('ann', 'x', 'eve')).error?.code).toBe('42501');
  const secret = await publish('ann', '秘密', { visibility: 'private' });
  const like = await as('eve').from('zoderer_likes').insert({ post_id: secret, user_id: 'eve' });
  const comment = await as('eve')
    .from('zoderer_comments')
    .insert({ post_id: secret, author_id: 'eve', content: 'x' });
  expect([like.error?.code, comment.error?.code]).toEqual(['42501', '42501']);
  const printed = jest.spyOn(console, 'log').mockImplementation();
  await as('eve')
    .from('zoderer_reports')
    .insert({ reporter_id: 'eve', target_type: 'post', target_id: secret })
    .throwOnError();
  expect(printed).toHaveBeenCalledWith(expect.stringMatching(/^\[report\] eve .* by ann.*秘密$/));
  printed.mockRestore();
  expect((await as('eve').from('zoderer_reports').select('*')).data).toEqual([]);
});

test.each([
  ['column', 'zoderer_posts', 'password'],
  ['table', 'records', '*'],
  ['relation', 'zoderer_posts', 'records(*)'],
])('answers a clear refusal to an unknown %s', async (_, table, columns) => {
  const { error } = await as().from(table).select(columns);
  expect(error).toMatchObject({
    code: expect.any(String),
    message: expect.stringMatching(/^(There is no|zoderer_posts refers)/),
  });
});

test('nobody asks for more at once than a screen could show', async () => {
  const author = 'zoderer_profiles!zoderer_posts_author_id_fkey(id)';
  const authors = (count: number) =>
    Array.from({ length: count }, (_, index) => `a${index}:${author}`).join();
  const posts = () => as('ann').from('zoderer_posts');
  const searches = Array(4).fill('content.ilike.%x%').join();
  const answers = await Promise.all([
    posts().select(authors(10)).limit(20),
    posts().select(authors(11)).limit(20),
    posts().select(authors(10)).limit(1000),
    posts().select('id').or(searches),
    posts().insert(Array(101).fill({ author_id: 'ann', content: 'x', kind: 'chat' })),
  ]);
  expect(answers.map(({ error }) => error?.code)).toEqual([undefined, '54001', '54001', '54001', '54001']);
});

test('a row has the time at which it came, or was made without a network, and no text without end', async () => {
  const begun = Date.now();
  const yesterday = begun - 86_400_000;
  const late = await publish('eve', '昨天的印记', { kind: 'checkin', created_at: yesterday });
  const id = await publish('eve', '来自未来', { created_at: Date.UTC(9999, 0) });
  const posts = as('eve').from('zoderer_posts');
  const { data } = await posts.select('created_at').eq('id', id).single().throwOnError();
  expect(data.created_at).toBeGreaterThanOrEqual(begun);
  expect(data.created_at).toBeLessThan(begun + 60_000);
  const { data: kept } = await posts.select('created_at').eq('id', late).single().throwOnError();
  expect(kept.created_at).toBe(yesterday);
  expect((await rename('eve', '长'.repeat(50_000))).error?.code).toBe('22001');
});

test('nobody fills the pages of all', async () => {
  await rename('mal', 'mal').throwOnError();
  const publishAll = async (count: number) => {
    const rows = Array.from({ length: count }, () => ({ author_id: 'mal', content: '加我', kind: 'chat' }));
    return (await as('mal').from('zoderer_posts').insert(rows)).status;
  };
  expect([await publishAll(100), await publishAll(100), await publishAll(100)]).toEqual([201, 201, 201]);
  expect(await publishAll(1)).toBe(403);
});

test('whatever can refer to a row is found by an index when that row goes', () => {
  const unfound = db
    .prepare(
      `SELECT tables.name || '.' || reference."from" AS column
       FROM sqlite_schema AS tables, pragma_foreign_key_list(tables.name) AS reference
       WHERE NOT EXISTS (SELECT 1 FROM pragma_index_list(tables.name) AS own, pragma_index_info(own.name) AS part
         WHERE part.seqno = 0 AND part.name = reference."from")`,
    )
    .all();
  expect(unfound).toEqual([]);
});
