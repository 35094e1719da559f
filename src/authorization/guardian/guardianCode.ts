export const GUARDIAN_QR_PREFIX = 'clguardian:v1:';
const PATTERNS = { login: /^[0-9A-F]{16}$/, consent: /^[0-9A-Z]{24}$/ };

const domains =
  process.env.EXPO_PUBLIC_GUARDIAN_DOMAINS || 'guardian.chenglan.example,shouhu.chenglan.example';
const GUARDIAN_DOMAINS = domains.split(',').map((domain) => domain.trim().toLowerCase());

export type GuardianQrCode = { kind: keyof typeof PATTERNS; value: string; raw: string };

/** What the guardian centre asks a user to confirm: a sign-in there, or its access to the archive. */
export function parseGuardianQr(text: string): GuardianQrCode | null {
  const raw = text.trim();
  const ticket = isOfGuardian(raw) && /[?&]qr_confirm=([0-9a-fA-F]{16})(?=$|[&#])/.exec(raw)?.[1];
  if (ticket) return { kind: 'login', value: ticket.toUpperCase(), raw };
  if (!raw.startsWith(GUARDIAN_QR_PREFIX)) return null;
  const [kind, ...rest] = raw.slice(GUARDIAN_QR_PREFIX.length).split(':');
  const value = rest.join(':');
  const isKnown = (kind === 'login' || kind === 'consent') && PATTERNS[kind].test(value);
  return isKnown ? { kind, value, raw } : null;
}

export const isGuardianQr = (text: string): boolean => parseGuardianQr(text) !== null;

function isOfGuardian(address: string): boolean {
  if (!/^https?:\/\//i.test(address) || !URL.canParse(address)) return false;
  const { hostname } = new URL(address);
  return GUARDIAN_DOMAINS.some(
    (domain) => hostname === domain || hostname.replace(/^[a-z0-9-]+\./, '') === domain,
  );
}
