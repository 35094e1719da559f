import { zh } from '@/i18n/zh';

/** For whom a code can be made, in the order of the choice. */
export const QR_TICKET_TARGETS = ['family', 'viroza'] as const;
export type QrTicketTarget = (typeof QR_TICKET_TARGETS)[number];

export const QR_TARGET_LABEL: Record<QrTicketTarget, string> = zh({ family: '家人成员', viroza: '澄岚澈影' });

/** How long a code serves; the end of each is the one that the service gives with it. */
export const QR_TICKET_TTL_MS = 300_000;

/** What the ticket says of itself; whether it holds is the service's to say. */
export type QrTicketClaims = {
  v: 1;
  jti: string;
  tgt: QrTicketTarget;
  sc: string[];
  dur: string;
  rel: string;
  dn: string;
  iat: number;
  /** Milliseconds. */
  exp: number;
};

export const QR_TICKET_PREFIX = 'clauth:v1:';
const CLAIMS = ['v', 'jti', 'uid', 'tgt', 'sc', 'dur', 'rel', 'dn', 'iat', 'exp'];

/** The claims of a code by which somebody grants access to their archive; null for every other text. */
export function parseQrTicket(text: string): QrTicketClaims | null {
  if (!text.startsWith(QR_TICKET_PREFIX)) return null;
  const ticket = text.slice(QR_TICKET_PREFIX.length);
  const end = ticket.lastIndexOf('.');
  if (end < 1 || end === ticket.length - 1) return null;
  try {
    const claims: unknown = JSON.parse(decodeAsciiBase64Url(ticket.slice(0, end)));
    if (!isClaims(claims)) return null;
    const { v, jti, tgt, sc, dur, rel, dn, iat, exp } = claims;
    return { v, jti, tgt, sc, dur, rel, dn, iat, exp };
  } catch {
    // A damaged code is none.
    return null;
  }
}

export const isQrTicket = (text: string): boolean => parseQrTicket(text) !== null;

/** Texts in other scripts come out wrong, but none of them is shown. */
function decodeAsciiBase64Url(text: string): string {
  if (!/^[\w-]+$/.test(text)) throw new Error('This is no text in base64url.');
  return atob(text.replace(/-/g, '+').replace(/_/g, '/'));
}

function isClaims(value: unknown): value is QrTicketClaims {
  if (typeof value !== 'object' || value === null) return false;
  const claims = value as Record<string, unknown>;
  const { v, jti, tgt, sc, dur, rel, dn, iat, exp } = claims;
  return (
    // A secret has no place in a code that can be photographed, nor has anything that we don't know.
    Object.keys(claims).every((name) => CLAIMS.includes(name)) &&
    v === 1 &&
    typeof jti === 'string' &&
    /^[0-9a-f]{32}$/.test(jti) &&
    QR_TICKET_TARGETS.some((target) => target === tgt) &&
    Array.isArray(sc) &&
    sc.length > 0 &&
    [...sc, dur, rel, dn].every((entry) => typeof entry === 'string') &&
    typeof iat === 'number' &&
    typeof exp === 'number' &&
    exp > Date.now()
  );
}
