import { GUARDIAN_QR_PREFIX, isGuardianQr } from '@/authorization/guardian/guardianCode';
import { QR_TICKET_PREFIX } from '@/authorization/ticket/qrTickets';
import { API_HOST, WEB_SITE } from '@/core/config/deployment';
import { isWebAddress } from '@/core/navigation/addresses';
import { isVirozaTicket } from '@/store/membership/mirrorTickets';
import { parseStoreQr } from '@/store/membership/storeBindings';
import { storeReportIn } from '@/store/received/storeReport';

const FAMILY_INVITE = '澄岚家庭邀请:';
const WITH_INVITER = 'v2:';

/** What is to be done with a scanned text. */
export function dispatchOf(text: string) {
  // Of a code of ours that has ended, its own screen says so.
  if (text.startsWith(QR_TICKET_PREFIX)) {
    return { to: 'screen', path: '/authorization-qr', params: { mode: 'confirm', ticket: text } } as const;
  }
  if (isVirozaTicket(text)) return { to: 'screen', path: '/viroza-auth', params: { ticket: text } } as const;
  if (text.startsWith(GUARDIAN_QR_PREFIX) || isGuardianQr(text))
    return { to: 'screen', path: '/guardian-auth', params: { qr: text } } as const;
  if (text.startsWith(FAMILY_INVITE)) return familyOf(text.slice(FAMILY_INVITE.length).trim());
  const store = parseStoreQr(text);
  if (store) {
    const { storeId, storeName = '' } = store;
    return { to: 'screen', path: '/store-bind', params: { storeId, storeName } } as const;
  }
  const token = storeReportIn(text);
  if (token) return { to: 'screen', path: '/store-report', params: { token } } as const;
  if (asksToSignIn(text)) return { to: 'sign-in' } as const;
  // A page is no device, whatever its address says.
  if (/device|health/.test(text) && !isWebAddress(text)) return { to: 'device' } as const;
  return { to: 'card' } as const;
}

/** The web version's code. A page of somebody else has none, and an author is no "auth". */
const asksToSignIn = (text: string) =>
  /(^|[^a-z])(login|auth)($|[^a-z])/.test(text) &&
  (!isWebAddress(text) || [API_HOST, WEB_SITE].some((site) => text.startsWith(`${site}/`)));

function familyOf(rest: string) {
  if (!rest) return { to: 'nothing' } as const;
  if (!rest.startsWith(WITH_INVITER)) return { to: 'old-invitation' } as const;
  const inviterId = rest.slice(WITH_INVITER.length).trim();
  return inviterId ? ({ to: 'family', inviterId } as const) : ({ to: 'nothing' } as const);
}
