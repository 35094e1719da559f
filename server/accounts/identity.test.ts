import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { DatabaseSync } from 'node:sqlite';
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
