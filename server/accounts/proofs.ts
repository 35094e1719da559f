import { createHash, randomBytes, randomInt } from 'node:crypto';
import { presentCaller, presentInstallation } from '../core/caller';
import type { Journal } from '../core/journal';
import { SERVICE, type RecordStore } from '../core/records';
import { refuse } from '../core/refuse';
import type { Say } from '../core/speaker';
import type { Accounts } from './accounts';
import { askerFor } from './askers';
import { countAttempts } from './attempts';

const RESEND_SECONDS = 60;
const CODE_MINUTES = 5;
const LINK_MINUTES = 60;
const TRIES = 5;

const COUNTED_SECONDS = 600;
const counted = (most: number) => countAttempts({ most, forgetAfterMs: COUNTED_SECONDS * 1000 });
/** What one asks for, and what all strangers together do: each message costs money and disturbs somebody. */
const asked = counted(60);
const askedByStrangers = counted(1000);
const guesses = counted(100);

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
export function openProofs({
  records,
  journal,
  accounts,
}: {
  records: RecordStore;
  journal: Journal;
  accounts: Accounts;
}) {
  const service = records.of(SERVICE);
  const askerTo = (to: string) => askerFor(records, accounts.byPhone(to) ?? accounts.byEmail(to));
  const lastRequest = (kind: ProofKind, to: string) =>
    service.one<{ at: number }>(`asked/${kind}/${to}/${askerTo(to).id}`);
  /** It serves where it was asked for. What others ask for and guess leaves it alone. */
  const codeFor = (phone: string) =>
    service.one<{ hash: string; expiresAt: number; tries: number }>(
      `code/${phone}/${presentInstallation() ?? presentCaller()}`,
    );
  const links = service.many<LinkUse & { expiresAt: number }>('proof-links');

  /** Whether it is the one that was sent there last. It stays in force, but a wrong guess counts. */
  function isCode(phone: string, given: string): boolean {
    const asker = askerTo(phone).id;
    if (!guesses.take(asker)) refuse(429, '尝试次数过多，请 10 分钟后再试');
    const record = codeFor(phone);
    const code = record.read();
    if (!code || code.expiresAt < Date.now() || code.tries >= TRIES) return false;
    if (code.hash === hash(given)) {
      guesses.giveBack(asker);
      return true;
    }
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
      if (seconds > 0) return seconds;
      const { id, isKnown } = askerTo(to);
      if (!asked.take(id) || (!isKnown && !askedByStrangers.take(''))) return COUNTED_SECONDS;
      record.write({ at: Date.now() });
      return 0;
    },

    sendCode(phone: string, say: Say) {
      const code = String(randomInt(1_000_000)).padStart(6, '0');
      codeFor(phone).write({ hash: hash(code), expiresAt: Date.now() + CODE_MINUTES * 60_000, tries: 0 });
      const text = say('【澄岚】验证码 {code}，{n} 分钟内有效。', { code, n: CODE_MINUTES });
      deliver({ to: phone, text, code });
    },

    isCode,

    /** A code serves once. Then the next one need not wait. */
    takeCode(phone: string, given: string): boolean {
      if (!isCode(phone, given)) return false;
      codeFor(phone).remove();
      lastRequest('code', phone).remove();
      return true;
    },

    sendLink(email: string, { use, address, say }: { use: LinkUse; address: URL; say: Say }) {
      const token = randomBytes(32).toString('base64url');
      links.put({ ...use, expiresAt: Date.now() + LINK_MINUTES * 60_000 }, { id: hash(token) });
      address.searchParams.set('token', token);
      const text = LINK_TEXTS[use.purpose];
      deliver({ to: email, text: say(text, { link: address.href }), link: address.href });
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

const LINK_TEXTS = {
  signup: '点击链接完成澄岚注册：{link}',
  recovery: '点击链接重设澄岚密码：{link}',
} satisfies Record<LinkUse['purpose'], string>;

const hash = (text: string) => createHash('sha256').update(text).digest('hex');
