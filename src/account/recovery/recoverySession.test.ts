import { extractRecoveryTokens } from './recoverySession';

test.each([
  ['chenglan://reset-password#access_token=a%2Eb&expires_in=3600&refresh_token=r&type=recovery', 'a.b'],
  ['chenglan://reset-password#access_token=a&refresh_token=r&type=signup', undefined],
  ['chenglan://reset-password?access_token=a&refresh_token=r&type=recovery', undefined],
  ['chenglan://reset-password#access_token=a&refresh_token=&type=recovery', undefined],
  [null, undefined],
])('the tokens of %s', (link, token) => {
  expect(extractRecoveryTokens(link)?.access_token).toBe(token);
});
