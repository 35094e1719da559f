import { toQR } from 'toqr';

const QUIET_ZONE = 3;
const MODULE_PX = 8;

export async function qrPng(text: string): Promise<Buffer> {
  // Loaded with the first code: the service has to be ready at once.
  const { default: sharp } = await import('sharp');
  const modules = toQR(text);
  const side = Math.sqrt(modules.length);
  const pixels = modules.map((isDark) => (isDark ? 0 : 255));
  const code = await sharp(pixels, { raw: { width: side, height: side, channels: 1 } })
    .extend({ top: QUIET_ZONE, bottom: QUIET_ZONE, left: QUIET_ZONE, right: QUIET_ZONE, background: 'white' })
    .png()
    .toBuffer();
  return sharp(code)
    .resize((side + 2 * QUIET_ZONE) * MODULE_PX, null, { kernel: 'nearest' })
    .png()
    .toBuffer();
}
