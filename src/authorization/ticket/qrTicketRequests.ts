import { callServer } from '@/core/requests/callServer';

import type { GrantDuration } from '../grants/granteeTemplates';
import type { QrTicketTarget } from './qrTickets';

type Offer = {
  target: QrTicketTarget;
  scopes: string[];
  duration: GrantDuration;
  relation: string;
  /** What the other side shall know the user by. */
  display_name: string;
};

export type QrTicketIssued = { ticket: string; expires_at: string };

/** What the service says of a scanned ticket. */
export type QrTicketInspection = {
  display_name: string;
  target: string;
  target_label: string;
  relation: string;
  duration: string;
  scopes: string[];
  seconds_left: number;
  /** It was accepted already, or taken back. */
  used: boolean;
  self_issued: boolean;
};

const PATH = 'authorization/qr';

export const issueQrTicket = (offer: Offer) => callServer<QrTicketIssued>(`${PATH}/issue`, { body: offer });

export const inspectQrTicket = (ticket: string) =>
  callServer<QrTicketInspection>(`${PATH}/inspect`, { body: { ticket } });

/** Accepts what the ticket offers. */
export const redeemQrTicket = (ticket: string) => callServer(`${PATH}/redeem`, { body: { ticket } });

export const cancelQrTicket = (ticket: string) => callServer(`${PATH}/cancel`, { body: { ticket } });
