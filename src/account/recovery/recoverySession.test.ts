import { getLinkingURL } from 'expo-linking';

import { extractRecoveryTokens, openRecoverySession } from './recoverySession';

const PAGE = 'https://chenglan.example/reset-password';

let mockMethod = 'password';
jest.mock('expo-linking', () => ({ getLinkingURL: jest.fn(), clearInitialURL: () => {} }));
jest.mock('@/core/session/authClient', () => ({
  initSupabase: async () => ({
    auth: {
      setSession: async ({ access_token }: { access_token: string }) => ({
        error: access_token === 'good' ? null : new Error('invalid JWT'),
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
  ['password', `${PAGE}#access_token=good&refresh_token=r&type=recovery`, true],
  ['password', `${PAGE}#access_token=old&refresh_token=r&type=recovery`, false],
  ['password', `${PAGE}#error=access_denied&error_code=otp_expired`, false],
  ['recovery', `${PAGE}#error=access_denied&error_code=otp_expired`, false],
  ['password', PAGE, false],
  ['recovery', PAGE, true],
])('signed in by %s, %s lets a new password be set: %s', async (method, link, mayBeSet) => {
  mockMethod = method;
  jest.mocked(getLinkingURL).mockReturnValue(link);
  expect(await openRecoverySession()).toBe(mayBeSet);
});
