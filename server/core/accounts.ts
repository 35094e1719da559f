import { randomUUID } from 'node:crypto';
import type { DatabaseSync } from 'node:sqlite';
import { isPassword } from './passwords';

export type Account = {
  id: string;
  /** Eleven digits. */
  phone: string | null;
  /** In lower case. */
  email: string | null;
  /** When the phone number or the mailbox proved to be the user's; ISO 8601, like all times here. */
  confirmed_at: string | null;
  last_sign_in_at: string | null;
  created_at: string;
  updated_at: string;
};

type NewAccount = { id?: string; phone?: string; email?: string; isConfirmed?: boolean };

export function draftAccount({ id = randomUUID(), phone, email, isConfirmed }: NewAccount): Account {
  const now = new Date().toISOString();
  return {
    id,
    phone: phone ?? null,
    email: email ?? null,
    confirmed_at: isConfirmed ? now : null,
    last_sign_in_at: null,
    created_at: now,
    updated_at: now,
  };
}

export type Accounts = ReturnType<typeof openAccounts>;

export function openAccounts(db: DatabaseSync) {
  db.exec(`CREATE TABLE IF NOT EXISTS auth_users (
    id TEXT PRIMARY KEY,
    phone TEXT UNIQUE,
    email TEXT UNIQUE,
    password TEXT,
    confirmed_at TEXT,
    last_sign_in_at TEXT,
    created_at TEXT NOT NULL,
    updated_at TEXT NOT NULL
  ) STRICT`);
  const columns = 'id, phone, email, confirmed_at, last_sign_in_at, created_at, updated_at';
  const findBy = (column: 'id' | 'phone' | 'email') => {
    const statement = db.prepare(`SELECT ${columns} FROM auth_users WHERE ${column} = ?`);
    return (value: string) => statement.get(value) as Account | undefined;
  };
  const byId = findBy('id');
  const byEmail = findBy('email');
  const now = () => new Date().toISOString();

  return {
    byId,
    byPhone: findBy('phone'),
    byEmail,

    isEmpty: () => !db.prepare('SELECT 1 FROM auth_users LIMIT 1').get(),

    create(details: NewAccount): Account {
      const account = draftAccount(details);
      db.prepare(
        `INSERT INTO auth_users (id, phone, email, confirmed_at, last_sign_in_at, created_at, updated_at)
         VALUES (:id, :phone, :email, :confirmed_at, :last_sign_in_at, :created_at, :updated_at)`,
      ).run(account);
      return account;
    },

    setPassword(id: string, hash: string) {
      db.prepare('UPDATE auth_users SET password = ?, updated_at = ? WHERE id = ?').run(hash, now(), id);
    },

    setPhone(id: string, phone: string) {
      db.prepare('UPDATE auth_users SET phone = ?, updated_at = ? WHERE id = ?').run(phone, now(), id);
    },

    /** The account that this address and password open. */
    async byPassword(email: string, password: string): Promise<Account | undefined> {
      const row = db.prepare('SELECT password FROM auth_users WHERE email = ?').get(email);
      const isRight = await isPassword(password, (row?.password as string | null) ?? undefined);
      return isRight ? byEmail(email) : undefined;
    },

    confirm(id: string) {
      db.prepare('UPDATE auth_users SET confirmed_at = coalesce(confirmed_at, ?) WHERE id = ?').run(
        now(),
        id,
      );
    },

    remove: (id: string) => void db.prepare('DELETE FROM auth_users WHERE id = ?').run(id),

    noteSignIn(id: string) {
      db.prepare('UPDATE auth_users SET last_sign_in_at = ? WHERE id = ?').run(now(), id);
    },
  };
}
