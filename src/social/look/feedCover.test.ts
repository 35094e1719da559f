import { mapPost } from '../feed/feedRecords';

import { clockLength, coverHeight, coverOf, summaryOf } from './feedCover';

const NOBODY = new Set<string>();

test.each([
  ['its first picture', { images: ['https://a/b.jpg'], voice_url: 'https://a/v.m4a' }, 'picture'],
  [
    'a video, not that video’s picture',
    { video_url: 'https://a/v', video_cover: 'https://a/c.jpg' },
    'video',
  ],
  ['a video among the pictures', { images: ['https://a/b.MP4?x=1'] }, 'video'],
  ['its words where the picture is no address', { images: ['javascript:alert(1)'] }, 'text'],
])('a card shows %s', (_, row, kind) => {
  expect(coverOf(mapPost(row, NOBODY)).kind).toBe(kind);
});

test('lengths, words and heights are made for a card', () => {
  expect([65_000, 59_500, 4_500_000, 0, null].map(clockLength)).toEqual(['01:05', '01:00', '75:00', '', '']);
  expect(summaryOf(' 看这里 https://a.b/c  \n 早睡 ')).toBe('看这里 早睡');
  expect([coverHeight(160, 1 / 3), coverHeight(160, 3), coverHeight(160, 1)]).toEqual([250, 120, 160]);
});
