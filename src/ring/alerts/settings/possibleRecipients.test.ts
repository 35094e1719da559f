import { POSSIBLE_RECIPIENTS } from './possibleRecipients';

jest.mock('@/core/profiles/useConsultProfiles', () => ({
  FAMILY_BOTH_WAYS: {
    load: async () => [
      { id: 'self', name: '本人' },
      { id: 1, name: '知秋', communityId: 'sister' },
      { id: 2, name: '一禾' },
    ],
  },
}));
jest.mock('@/social/feed/feedResources', () => ({
  FOLLOWED: {
    load: async () => [
      { id: 'friend', nickname: '半夏' },
      { id: 'sister', nickname: '秋天的风', avatarUrl: 'face' },
    ],
  },
}));

test('relatives with an account can be told too, each once and by the name that the family knows', async () => {
  expect(await POSSIBLE_RECIPIENTS.load()).toEqual([
    { userId: 'sister', nickname: '知秋', avatarUrl: 'face' },
    { userId: 'friend', nickname: '半夏' },
  ]);
});
