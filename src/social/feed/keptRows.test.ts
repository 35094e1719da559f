import { keepLocal, sendKept } from './keptRows';
import { localRead } from './localStore';

const mockSent: { content: string }[] = [];
jest.mock('./feedClient', () => ({
  myId: async () => 'account of ann',
  myProfileId: async () => 'ann',
  feedTable: async () => ({
    insert: (row: { content: string }) => {
      mockSent.push(row);
      return { select: () => ({ single: async () => ({ data: { created_at: 1 }, status: 201 }) }) };
    },
  }),
}));

test('what another account left on the device is not sent as one’s own', async () => {
  const by = (id: string) => ({ id: `of ${id}`, content: id, createdAt: 1, author: { id }, sender: { id } });
  const both = () => [by('ann'), by('ben')] as never[];
  await keepLocal('posts', () => both().map((post: object) => ({ ...post, visibility: 'private' })) as never);
  await keepLocal('comments.p1', both);
  await keepLocal('dm.cem', both);
  await sendKept();
  expect(mockSent.map(({ content }) => content)).toEqual(['ann', 'ann', 'ann']);
  expect(await localRead('posts')).toMatchObject([{ content: 'ben' }]);
});
