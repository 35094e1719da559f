import { createHash, randomBytes, randomInt } from 'node:crypto';
import type { Journal } from '../core/journal';
import { SERVICE, type RecordStore } from '../core/records';

const RESEND_SECONDS = 60;
const CODE_MINUTES = 5;
const LINK_MINUTES = 60;
const TRIES = 5;

export type ProofKind = 'code' | LinkUse['purpose'];
type Message = { to: string; text: string; code?: string; link?: string };
/** Whoever signs up sets the password of the account only by opening the link of that very request. */
export type LinkUse = { userId: string } & (
  { purpose: 'recovery' } | { purpose: 'signup'; password: string }
);

export type Proofs = ReturnType<typeof openProofs>;

/**
 * Codes and links by which users prove that a phone number or a mailbox is theirs. This machine sends
 * no messages: it shows them in its console and keeps them in outbox.log.
 */
export function openProofs({ records, journal }: { records: RecordStore; journal: Journal }) {
  const service = records.of(SERVICE);
  const lastRequest = (kind: ProofKind, to: string) => service.one<{ at: number }>(`asked/${kind}/${to}`);
  const codeFor = (phone: string) =>
    service.one<{ hash: string; expiresAt: number; tries: number }>(`code/${phone}`);
  const links = service.many<LinkUse & { expiresAt: number }>('proof-links');

  /** Whether it is the one that was sent there last. It stays in force, but a wrong guess counts. */
  function isCode(phone: string, given: string): boolean {
    const record = codeFor(phone);
    const code = record.read();
    if (!code || code.expiresAt < Date.now() || code.tries >= TRIES) return false;
    if (code.hash === hash(given)) return true;
    record.merge({ tries: code.tries + 1 });
    return false;
  }

  function deliver(message: Message) {
    journal('outbox', message);
    console.log(`[outbox] ${message.to}: ${message.text}`);
  }

  return {
    /** 0 when a message may go there now. Counts also where none will go, so that nobody can tell. */
    secondsToWait(kind: ProofKind, to: string): number {
      const record = lastRequest(kind, to);
      const seconds = Math.ceil(RESEND_SECONDS - (Date.now() - (record.read()?.at ?? 0)) / 1000);
      if (seconds <= 0) record.write({ at: Date.now() });
      return Math.max(0, seconds);
    },

    sendCode(phone: string) {
      const code = String(randomInt(1_000_000)).padStart(6, '0');
      codeFor(phone).write({ hash: hash(code), expiresAt: Date.now() + CODE_MINUTES * 60_000, tries: 0 });
      deliver({ to: phone, text: `【澄岚】验证码 ${code}，${CODE_MINUTES} 分钟内有效。`, code });
    },

    isCode,

    /** A code serves once. Then the next one need not wait. */
    takeCode(phone: string, given: string): boolean {
      if (!isCode(phone, given)) return false;
      codeFor(phone).remove();
      lastRequest('code', phone).remove();
      return true;
    },

    sendLink(email: string, use: LinkUse, address: URL) {
      const token = randomBytes(32).toString('base64url');
      links.put({ ...use, expiresAt: Date.now() + LINK_MINUTES * 60_000 }, { id: hash(token) });
      address.searchParams.set('token', token);
      const text = { signup: '点击链接完成澄岚注册', recovery: '点击链接重设澄岚密码' }[use.purpose];
      deliver({ to: email, text: `${text}：${address}`, link: address.href });
    },

    /** What the latest mail to somebody who signed up was for, until it was answered. */
    signupOf(userId: string): LinkUse | undefined {
      const asked = links.list().find((link) => link.purpose === 'signup' && link.userId === userId);
      return asked?.purpose === 'signup'
        ? { purpose: 'signup', userId, password: asked.password }
        : undefined;
    },

    /** A link serves once. */
    takeLink(token: string): LinkUse | undefined {
      const link = links.find(hash(token));
      if (link) links.remove(link.id);
      return link && link.expiresAt > Date.now() ? link : undefined;
    },
  };
}

const hash = (text: string) => createHash('sha256').update(text).digest('hex');
