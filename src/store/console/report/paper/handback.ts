import { fieldsOf, numberOf, textOf } from '@/core/requests/replyFields';

/** Far more than any report has: 150,000 characters each. */
const MOST_PARTS = 100;
const SHORTEST_BODY = 500;

/**
 * Runs in the page that is shown: as soon as the report lies on its sheets it gives them back, in parts that the bridge
 * between page and app can carry, and twice more in case one got lost. The service tells browsers to run it, as it stands.
 */
export const HANDBACK_SCRIPT = String.raw`
(() => {
  // What is given back is also opened where no app listens.
  document.currentScript.remove();
  const PART = 150000;
  const post = (message) => ReactNativeWebView.postMessage(JSON.stringify(message));
  const send = () => {
    const body = document.body.innerHTML;
    const total = Math.ceil(body.length / PART);
    for (let i = 0; i < total; i += 1) post({ type: 'cl-pag-chunk', i, total, part: body.slice(i * PART, (i + 1) * PART) });
    post({ type: 'cl-pag-done', total });
  };
  const wait = () => {
    if (document.getElementById('doc')) setTimeout(wait, 100);
    else for (const delay of [0, 1500, 3000]) setTimeout(send, delay);
  };
  wait();
})();`;

/** The page as wide as its sheets, where a phone's browser would let it flow. */
export const wideAsPaper = (page: string) =>
  page.replace(/<meta name="viewport"[^>]*>/, '<meta name="viewport" content="width=794">');

/** The page with the script that gives it back. */
export const withHandback = (page: string) =>
  wideAsPaper(page).replace(/<\/body>/i, (end) => `<script>${HANDBACK_SCRIPT}</script>${end}`);

/** Puts the parts of a page together: takes each message and answers the one that completes a body with the body. */
export function createHandback(): (message: string) => string | null {
  let parts: (string | undefined)[] = [];
  return (message) => {
    const { type, i, total, part } = fieldsOf(parse(message));
    const count = numberOf(total) ?? 0;
    if (type === 'cl-pag-chunk' && count <= MOST_PARTS) {
      if (parts.length !== count) parts = Array.from({ length: count });
      const index = numberOf(i) ?? 0;
      if (index in parts) parts[index] = textOf(part);
    }
    if (type !== 'cl-pag-done') return null;
    const body = parts.includes(undefined) ? '' : parts.join('');
    parts = [];
    return body.length >= SHORTEST_BODY ? body : null;
  };
}

function parse(message: string): unknown {
  try {
    return JSON.parse(message);
  } catch {
    return undefined;
  }
}

/** The page with its content as it lies on the sheets. */
export const withBody = (page: string, body: string) =>
  page.replace(/<body[\s\S]*<\/body>/i, () => `<body>${body}</body>`);
