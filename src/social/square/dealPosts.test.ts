import { mapPost } from '../feed/feedRecords';

import { dealPosts } from './dealPosts';

const post = (id: string, images: string[] = []) => mapPost({ id, images }, new Set());

test('a post goes to the lower column, and those before it stay where they are', () => {
  const pictures = ['a', 'b', 'c', 'd', 'e'].map((id) => post(id, ['https://a/b.jpg']));
  expect(dealPosts([...pictures, post('text')]).map((slot) => slot.post?.id)).toEqual([
    ...['a', 'b', 'c', 'd', 'e', 'text'],
  ]);
  const uneven = [post('a', ['https://a/b.jpg']), post('b'), post('c'), post('d')];
  expect(dealPosts(uneven).map((slot) => slot.post?.id)).toEqual(['a', 'b', 'd', 'c']);
  expect(dealPosts(uneven.slice(0, 3)).map((slot) => slot.post?.id)).toEqual(['a', 'b', undefined, 'c']);
});
