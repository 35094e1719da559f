import { getLinkingURL } from 'expo-linking';

import { extractRecoveryTokens, openRecovery } from './recoverySession';

const PAGE = 'https://chenglan.example/reset-password';

let mockMethod = 'password';
jest.mock('expo-linking', () => ({ getLinkingURL: jest.fn(), clearInitialURL: () => {} }));
jest.mock('@/core/session/authClient', () => ({
  passingClient: async () => ({
    auth: {
      setSession: async ({ access_token }: { access_token: string }) => ({
        data: { user: access_token === 'good' ? { id: 'ann', email: 'ann@chenglan.example' } : null },
      }),
      getClaims: async () => ({ data: { claims: { amr: [{ method: mockMethod }] } } }),
    },
  }),
}));

test.each([
  ['chenglan://reset-password#access_token=a%2Eb&expires_in=3600&refresh_token=r&type=recovery', 'a.b'],
  ['chenglan://reset-password#access_token=a&refresh_token=r&type=signup', undefined],
  ['chenglan://reset-password?access_token=a&refresh_token=r&type=recovery', undefined],
  ['chenglan://reset-password#access_token=a&refresh_token=&type=recovery', undefined],
  [null, undefined],
])('the tokens of %s', (link, token) => {
  expect(extractRecoveryTokens(link)?.access_token).toBe(token);
});

test.each([
  ['recovery', `${PAGE}#access_token=good&refresh_token=r&type=recovery`, 'ann'],
  ['password', `${PAGE}#access_token=good&refresh_token=r&type=recovery`, undefined],
  ['recovery', `${PAGE}#access_token=old&refresh_token=r&type=recovery`, undefined],
  ['recovery', `${PAGE}#error=access_denied&error_code=otp_expired`, undefined],
  ['recovery', PAGE, undefined],
])('a login by %s in %s lets a new password be set for %s', async (method, link, userId) => {
  mockMethod = method;
  jest.mocked(getLinkingURL).mockReturnValue(link);
  expect((await openRecovery())?.userId).toBe(userId);
});
