import { FRAME_SCRIPT } from '@/store/console/report/paper/frameScript';
import { HANDBACK_SCRIPT } from '@/store/console/report/paper/handback';
import { OWN_SCRIPTS, traceOf } from '../reports/pagePolicy';

const { env } = process;
/** What a build asks there instead of here. */
const ELSEWHERE = [
  env.EXPO_PUBLIC_API_HOST,
  env.EXPO_PUBLIC_DOWNLOAD_HOST,
  env.EXPO_PUBLIC_WEATHER_HOST,
  env.EXPO_PUBLIC_GEOCODING_HOST,
]
  .filter((address) => address && URL.canParse(address))
  .map((address) => new URL(address!).origin);

const INLINE_SCRIPT = /<script>([^]*?)<\/script>/g;

/** By which a policy knows the scripts that stand in the app's page or in a report that it frames. */
export const scriptsFor = (page: string): string =>
  [...page.matchAll(INLINE_SCRIPT)]
    .map(([, script]) => traceOf(script))
    .concat(traceOf(FRAME_SCRIPT), traceOf(HANDBACK_SCRIPT), OWN_SCRIPTS)
    .join(' ');

/**
 * What the app's page may do in a browser. A report that it shows in a frame is bound by this too; pages of others are
 * framed without rights of ours.
 */
export function appPolicy(scripts: string, host: string): string {
  // A frame without an origin has no "self", but pictures of ours.
  const files = ["'self'", `http://${host}`, `https://${host}`, 'data:', 'blob:', ...ELSEWHERE].join(' ');
  return [
    "default-src 'self'",
    `script-src 'self' 'unsafe-hashes' ${scripts}`,
    // Screens write their styles while they are drawn.
    "style-src 'self' 'unsafe-inline'",
    `img-src ${files}`,
    `media-src ${files}`,
    "font-src 'self' data:",
    "worker-src 'self' blob:",
    `connect-src ${files} ws://${host} wss://${host}`,
    // Films play on the pages of whoever shows them.
    "frame-src 'self' https:",
    "frame-ancestors 'self'",
    "object-src 'none'",
    "base-uri 'none'",
    "form-action 'self'",
  ].join('; ');
}
