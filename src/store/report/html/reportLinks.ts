import { toQR } from 'toqr';
import type { ReportShot } from '@/store/customers/archive/visit';
import { QR_AFTER_SHARING } from '../wording/closing';
import { markup, type Markup } from './markup';

/** Which copy of the report is made; by default the one that the publishing service receives. */
export interface ReportHtmlOptions {
  /** The address of the published page, once there is one. */
  shareBase?: string;
  /** For the screen and the PDF of this device, where no service fills in photos and codes. */
  onDevice?: boolean;
}

/** Where a copy's photos and QR codes come from. */
export interface ReportLinks {
  /** Null for a photo that cannot be shown. */
  photo: (shot: ReportShot) => string | null;
  videoQr: (address: string) => string;
  reportQr: Markup;
}

const QR_HOLD = markup`<div class="qr-hold">${QR_AFTER_SHARING}</div>`;

const isInline = (src: string) => /^data:image\//i.test(src);
const canBeShown = ({ src }: ReportShot) => src !== '' && !/^data:image\/gif/i.test(src);

export function reportLinks({ shareBase, onDevice }: ReportHtmlOptions): ReportLinks {
  const base = shareBase?.replace(/(?<!\/)\/+$/, '');
  if (base)
    return {
      photo: (shot) => (canBeShown(shot) ? `${base}/shot/${shot.slot}` : null),
      videoQr: (address) => `${base}/qr.png?u=${encodeURIComponent(address)}`,
      reportQr: markup`<img class="qr-img" src="${base}/qr.png" alt="扫码在线查看报告">`,
    };
  if (onDevice)
    return {
      photo: (shot) => (canBeShown(shot) ? shot.src : null),
      videoQr: qrPicture,
      reportQr: QR_HOLD,
    };
  // The publishing service puts the published page's own addresses in place of these marks.
  return {
    photo: (shot) => (!canBeShown(shot) ? null : isInline(shot.src) ? shot.src : `@@SHOTS@@/${shot.slot}`),
    videoQr: (address) => `@@VIDQR@@${encodeURIComponent(address)}`,
    reportQr: markup`<!--CLQR-->${QR_HOLD}`,
  };
}

const QUIET_ZONE = 2;

function qrPicture(text: string): string {
  const modules = toQR(text);
  const size = Math.sqrt(modules.length);
  const dark = Array.from(modules).flatMap((on, i) =>
    on ? [`M${(i % size) + QUIET_ZONE} ${Math.floor(i / size) + QUIET_ZONE}h1v1h-1z`] : [],
  );
  const side = size + 2 * QUIET_ZONE;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${side} ${side}" shape-rendering="crispEdges"><path fill="#fff" d="M0 0h${side}v${side}H0z"/><path d="${dark.join('')}"/></svg>`;
  return `data:image/svg+xml,${encodeURIComponent(svg)}`;
}
