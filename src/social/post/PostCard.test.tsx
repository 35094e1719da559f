import { screen } from '@testing-library/react-native';

import { renderScreen } from 'tests/renderScreen';
import { mapPost } from '../feed/feedRecords';

import { PostCard } from './PostCard';

jest.mock('@/core/voice/useClip', () => ({ useClip: () => ({ playing: false }) }));

const POST = mapPost(
  {
    id: 'post-1',
    kind: 'aroma',
    content: '睡前静心方\n\n 薰衣草 3 滴 ',
    topic: '香方',
    tags: ['安睡'],
    comment_count: 2,
    created_at: Date.now() - 61_000,
    author: { id: 'a', nickname: '阿依', constitution: '火形之人' },
  },
  new Set(),
);

test('a card tells whose post it is and what it holds, and hands over every tap with it', async () => {
  const told: string[] = [];
  const tell = (what: string) => (post: typeof POST) => void told.push(`${what} ${post.id}`);
  const { press, rerender } = await renderScreen(
    <PostCard
      post={POST}
      myConstitution="火形之人"
      onPress={tell('open')}
      onLike={tell('like')}
      onComment={tell('comment')}
      onShare={tell('share')}
      onAuthorPress={tell('author')}
      onReport={tell('report')}
    />,
  );
  for (const text of ['薰衣草 3 滴', '点赞', '2', '分享', '阿依']) await press(text);
  expect(told).toEqual(['open', 'like', 'comment', 'share', 'author'].map((what) => `${what} post-1`));
  expect(screen.getByText('同气相求')).toBeTruthy();
  expect(screen.getByText('香方分享 · 1 分钟前 · 火形之人')).toBeTruthy();
  expect(screen.getByText('# 安睡')).toBeTruthy();

  const nothing = () => {};
  const on = { onPress: nothing, onLike: nothing, onComment: nothing, onShare: nothing };
  await rerender(
    <PostCard
      {...on}
      post={{ ...POST, kind: 'music', content: '羽调 · 夜雨\n古琴和雨声', voiceUrl: 'https://a.b/c.mp3' }}
      myConstitution={null}
      onAuthorPress={nothing}
      onReport={nothing}
    />,
  );
  expect(screen.getByText('羽调 · 夜雨')).toBeTruthy();
  expect(screen.queryByText('同气相求')).toBeNull();
});
