import { createHash } from 'node:crypto';
import { HIDE_MISSING, PAGER_SCRIPT } from '@/store/report/html/paginate';

/** By which a policy names a script that stands in its page. */
export const traceOf = (script: string) => `'sha256-${createHash('sha256').update(script).digest('base64')}'`;

export const OWN_SCRIPTS = [PAGER_SCRIPT, HIDE_MISSING].map(traceOf);

/**
 * What a page that somebody sent may do here, as a browser is told it: show these pictures, and run the scripts that our
 * reports bring to lay themselves out. Nothing else runs or loads in it, nor does it reach anybody.
 */
export const pagePolicy = (pictures = ''): string =>
  [
    "default-src 'none'",
    `img-src data: ${pictures}`.trim(),
    "style-src 'unsafe-inline'",
    `script-src 'unsafe-hashes' ${OWN_SCRIPTS.join(' ')}`,
    "base-uri 'none'",
    "form-action 'none'",
  ].join('; ');
