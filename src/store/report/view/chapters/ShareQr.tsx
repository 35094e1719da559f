import { QR_AFTER_SHARING, QR_LABEL } from '../../wording/closing';
import { QrCodeBox } from '../paper/QrCodeBox';

/** Leads to the published report, once there is one. */
export const ShareQr = ({ url, size }: { url?: string; size: number }) => (
  <QrCodeBox value={url} size={size} label={QR_LABEL} emptyLabel={QR_AFTER_SHARING} />
);
