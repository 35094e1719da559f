import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';
import { zh } from '@/i18n/zh';

export type GuardianTicketStatus = { status: string };

export const GUARDIAN_STATUS_LABELS: Record<string, string | undefined> = zh({
  pending: '等待确认',
  confirmed: '已确认',
  expired: '已过期',
  used: '已被使用',
});

export const fetchGuardianTicketStatus = (ticket: string) =>
  callServer<GuardianTicketStatus>('guardian/qr/status', { query: { ticket } });

export const guardianTicket = (ticket: string) =>
  ownResource(['guardian-ticket', ticket], () => fetchGuardianTicketStatus(ticket));

/** Signs the guardian centre in with this account. */
export const confirmGuardianLogin = (ticket: string) =>
  callServer('guardian/qr/confirm', { body: { ticket } });

/** Lets the module that made the code read the archive. */
export const confirmGuardianConsent = (code: string, appUserLabel?: string) =>
  callServer('guardian/consent/confirm', {
    body: { code, ...(appUserLabel && { app_user_label: appUserLabel }) },
  });
