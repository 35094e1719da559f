import { ServerError } from '@/core/requests/callServer';
import { zh } from '@/i18n/zh';

import { askStores } from './askStores';

/** A store's mirror shows a ticket as a QR code; a phone confirms it. */
const VIROZA_TICKET_PREFIX = 'clmirror:v1:';

/** The ticket's id, when a scanned text is one. */
export function parseVirozaTicket(text: string): string | null {
  if (!text.startsWith(VIROZA_TICKET_PREFIX)) return null;
  const id = text.slice(VIROZA_TICKET_PREFIX.length).trim().toUpperCase();
  return /^[0-9A-F]{16}$/.test(id) ? id : null;
}

export const isVirozaTicket = (text: string): boolean => parseVirozaTicket(text) !== null;

export const VIROZA_PURPOSE_LABEL: Record<string, string | undefined> = zh({
  grant: '授权健康档案',
  login_business: '登录门店业务系统',
  login_viroza: '登录镜子',
  bind_device: '把这台镜子绑定到门店',
});

export const VIROZA_DURATION_OPTIONS = zh([
  { key: 'once', label: '仅本次' },
  { key: '7d', label: '7 天' },
  { key: '30d', label: '30 天' },
] as const);
export type VirozaDuration = (typeof VIROZA_DURATION_OPTIONS)[number]['key'];

export interface VirozaTicketInspection {
  /** Can be confirmed while it is "pending". */
  status: string;
  purpose: string;
  scope?: string[];
  store_id: string;
  store_name: string;
  device_type: string;
  device_id: string;
  seconds_left: number;
}

export async function inspectVirozaTicket(ticket: string): Promise<VirozaTicketInspection> {
  const found = await askStores<VirozaTicketInspection | null>('viroza-auth/status', { query: { ticket } });
  // Of a ticket that it has forgotten the service only says that it is over.
  if (!found?.purpose) throw new ServerError(200, { reason: zh('二维码已失效，请在镜子上重新生成。') });
  return found;
}

type Confirmation = {
  ticket: string;
  scopes: string[];
  duration: VirozaDuration;
  /** The store that a new mirror shall belong to. */
  storeId?: string;
};

export const confirmVirozaTicket = ({ ticket, scopes, duration, storeId }: Confirmation) =>
  askStores('viroza-auth/confirm', { body: { ticket, scopes, duration, store_id: storeId || undefined } });
