import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { DatabaseSync } from 'node:sqlite';
import { readOrMakeSecret } from './secretFile';
import { openSessions } from './identity';

test('a user ends their own sessions elsewhere, and nobody else’s', () => {
  const dataDir = mkdtempSync(join(tmpdir(), 'sessions-'));
  const sessions = openSessions({ db: new DatabaseSync(':memory:'), dataDir });
  const [phone, tablet, car, stranger] = ['ann', 'ann', 'ann', 'bob'].map(
    (userId) => sessions.start(userId).access_token,
  );
  const who = (token: string) => sessions.identify(token);
  const own = sessions.of(who(phone)!);
  expect(own.list().map(({ isCurrent }) => isCurrent)).toEqual([true, false, false]);

  own.end(who(tablet)!.sessionId);
  own.end(who(stranger)!.sessionId);
  expect([phone, tablet, car, stranger].map((token) => !!who(token))).toEqual([true, false, true, true]);
  own.endOthers();
  expect([phone, car, stranger].map((token) => !!who(token))).toEqual([true, false, true]);
  rmSync(dataDir, { recursive: true });
});

test('a session that nobody has used for twenty days has ended', () => {
  const dataDir = mkdtempSync(join(tmpdir(), 'sessions-'));
  const sessions = openSessions({ db: new DatabaseSync(':memory:'), dataDir });
  const { refresh_token } = sessions.start('ann');
  const later = Date.now() + 20 * 86_400_000 + 1000;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(later);
  expect(sessions.renew(refresh_token)).toBe('unknown');
  clock.mockRestore();
  rmSync(dataDir, { recursive: true });
});

test('nothing is signed with what a full disk left of a key', () => {
  const dataDir = mkdtempSync(join(tmpdir(), 'secrets-'));
  const file = join(dataDir, 'secret');
  writeFileSync(file, '');
  const made = readOrMakeSecret(file);
  expect(made).toHaveLength(32);
  expect(readOrMakeSecret(file)).toEqual(made);
  rmSync(dataDir, { recursive: true });
});
