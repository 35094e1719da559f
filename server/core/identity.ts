import { createHmac, randomUUID, timingSafeEqual } from 'node:crypto';
import { join } from 'node:path';
import type { DatabaseSync } from 'node:sqlite';
import { readOrMakeSecret } from './secretFile';

/** Who a request comes from, as its signed access token says. */
export type Identity = {
  userId: string;
  sessionId: string;
  /** Seconds since 1970. */
  expiresAt: number;
  /** Opened from the mail to somebody who forgot their password: it sets a new one, and nothing else. */
  isRecovering?: boolean;
};

/** Undefined for a token that is missing, forged, past its end or of a session that has ended. */
export type Identify = (token: string | undefined) => Identity | undefined;

/** Times are milliseconds since 1970. */
export type OwnSessions = {
  list(): { id: string; startedAt: number; renewedAt: number; isCurrent: boolean }[];
  end(id: string): void;
  endOthers(): void;
};

export type SessionTokens = {
  access_token: string;
  refresh_token: string;
  token_type: 'bearer';
  expires_in: number;
  expires_at: number;
};

/** A client whose answer got lost, or whose two windows ask at once, comes again with its old token. */
const RETRY_WINDOW_MS = 10_000;

/** A client in use renews its session every hour; one that has not done so for this long has ended it. */
const IDLE_MS = 20 * 86_400_000;

export type Sessions = ReturnType<typeof openSessions>;

/**
 * A session has one valid refresh token at a time: it names the session and counts its renewals. An
 * older one coming back means that somebody copied it, and ends the session.
 */
export function openSessions({
  db,
  dataDir,
  accessSeconds = 3600,
}: {
  db: DatabaseSync;
  dataDir: string;
  accessSeconds?: number;
}) {
  db.exec(`CREATE TABLE IF NOT EXISTS auth_sessions (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL,
    created_at INTEGER NOT NULL,
    renewals INTEGER NOT NULL DEFAULT 0,
    renewed_at INTEGER NOT NULL
  ) STRICT`);
  const select = db.prepare(
    'SELECT user_id, renewals, renewed_at FROM auth_sessions WHERE id = ? AND renewed_at > ?',
  );
  const find = (id: string) => select.get(id, Date.now() - IDLE_MS) as SessionRow | undefined;
  const insert = db.prepare(
    'INSERT INTO auth_sessions (id, user_id, created_at, renewed_at) VALUES (?, ?, ?, ?)',
  );
  const countRenewal = db.prepare(
    'UPDATE auth_sessions SET renewals = renewals + 1, renewed_at = ? WHERE id = ?',
  );
  db.prepare('DELETE FROM auth_sessions WHERE renewed_at < ?').run(Date.now() - IDLE_MS);
  const { sign, open } = signer(readOrMakeSecret(join(dataDir, 'token-secret')));

  /** What a token says that is genuine and not past its end, whether its session still stands or not. */
  function readAccessToken(token: string | undefined): Identity | undefined {
    const claims = open(token) as AccessClaims | undefined;
    if (!claims?.exp || claims.exp * 1000 <= Date.now()) return undefined;
    return {
      userId: claims.sub,
      sessionId: claims.session_id,
      expiresAt: claims.exp,
      isRecovering: !!claims.amr,
    };
  }

  /** Also one that is there to set a new password. */
  const identifyAny: Identify = (token) => {
    const identity = readAccessToken(token);
    const session = identity && find(identity.sessionId);
    return session && { ...identity, userId: session.user_id };
  };

  const identify: Identify = (token) => {
    const identity = identifyAny(token);
    return identity?.isRecovering ? undefined : identity;
  };

  function tokensOf(sessionId: string, isRecovering = false): SessionTokens & { userId: string } {
    const session = find(sessionId)!;
    const now = Math.floor(Date.now() / 1000);
    const expires_at = now + accessSeconds;
    const claims: AccessClaims = {
      sub: session.user_id,
      session_id: sessionId,
      aud: 'authenticated',
      role: 'authenticated',
      iat: now,
      exp: expires_at,
      ...(isRecovering && { amr: [{ method: 'recovery', timestamp: now }] }),
    };
    return {
      access_token: sign(claims),
      refresh_token: sign(isRecovering ? {} : { renews: sessionId, count: session.renewals }),
      token_type: 'bearer',
      expires_in: accessSeconds,
      expires_at,
      userId: session.user_id,
    };
  }

  function endAll({ userId, except = '' }: { userId: string; except?: string }) {
    db.prepare('DELETE FROM auth_sessions WHERE user_id = ? AND id <> ?').run(userId, except);
  }

  return {
    identify,
    identifyAny,
    readAccessToken,

    start(userId: string, { isRecovering = false } = {}) {
      const id = randomUUID();
      insert.run(id, userId, Date.now(), Date.now());
      return tokensOf(id, isRecovering);
    },

    renew(refreshToken: string): ReturnType<typeof tokensOf> | 'unknown' | 'reused' {
      const claims = open(refreshToken) as RefreshClaims | undefined;
      const session = claims?.renews ? find(claims.renews) : undefined;
      if (!claims || !session) return 'unknown';
      const isNewest = claims.count === session.renewals;
      const wasLost = claims.count === session.renewals - 1;
      if (!isNewest && !wasLost && Date.now() - session.renewed_at > RETRY_WINDOW_MS) {
        this.end({ sessionId: claims.renews });
        return 'reused';
      }
      if (isNewest) countRenewal.run(Date.now(), claims.renews);
      return tokensOf(claims.renews);
    },

    end({ sessionId }: { sessionId: string }) {
      db.prepare('DELETE FROM auth_sessions WHERE id = ?').run(sessionId);
    },

    endAll,

    /** A signed-in user's own sessions: nothing here ends another's. */
    of: ({ userId, sessionId }: Identity): OwnSessions => ({
      list: () =>
        db
          .prepare(
            `SELECT id, created_at, renewed_at FROM auth_sessions
             WHERE user_id = ? AND renewed_at > ? ORDER BY created_at`,
          )
          .all(userId, Date.now() - IDLE_MS)
          .map(({ id, created_at, renewed_at }) => ({
            id: String(id),
            startedAt: Number(created_at),
            renewedAt: Number(renewed_at),
            isCurrent: id === sessionId,
          })),
      end: (id) => void db.prepare('DELETE FROM auth_sessions WHERE user_id = ? AND id = ?').run(userId, id),
      endOthers: () => endAll({ userId, except: sessionId }),
    }),
  };
}

type SessionRow = { user_id: string; renewals: number; renewed_at: number };
type AccessClaims = {
  sub: string;
  session_id: string;
  aud: string;
  role: string;
  /** By what the session was opened, where that matters. */
  amr?: [{ method: 'recovery'; timestamp: number }];
  iat: number;
  exp: number;
};
/** Empty where a session is not to be renewed. */
type RefreshClaims = { renews: string; count: number };

/** JSON Web Tokens signed with HMAC-SHA-256. */
function signer(secret: Buffer) {
  const digest = (text: string) => createHmac('sha256', secret).update(text).digest();
  const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');
  const header = encode({ alg: 'HS256', typ: 'JWT' });

  return {
    sign(claims: object): string {
      const text = `${header}.${encode(claims)}`;
      return `${text}.${digest(text).toString('base64url')}`;
    },
    /** The claims of a token that was signed here. */
    open(token: string | undefined): unknown {
      const [head, body, signature] = token?.split('.') ?? [];
      if (head !== header || !body || !signature) return undefined;
      const given = Buffer.from(signature, 'base64url');
      const expected = digest(`${head}.${body}`);
      if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
      return JSON.parse(Buffer.from(body, 'base64url').toString());
    },
  };
}
