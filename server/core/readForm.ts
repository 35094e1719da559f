import type { SentFile } from './fileTypes';
import { refuse } from './refuse';

const LINE = '\r\n';
const MOST_PARTS = 50;

type Form = Record<string, string | SentFile>;

/** The parts of a form by their names. The runtime reads one too, but nobody else is served while it reads a long one. */
export function readForm(bytes: Buffer<ArrayBuffer>, contentType = ''): Form {
  const [, quoted, plain] = /boundary=(?:"([^"]+)"|([^;\s]+))/i.exec(contentType) ?? [];
  const boundary = `--${quoted ?? plain}`;
  const form: Form = Object.create(null);
  let at = bytes.indexOf(boundary);
  for (let count = 0; at >= 0; count += 1) {
    const head = at + boundary.length;
    if (bytes.toString('latin1', head, head + 2) === '--') return form;
    const start = bytes.indexOf(LINE + LINE, head) + 4;
    const end = bytes.indexOf(LINE + boundary, start);
    if (start < 4 || end < 0 || count === MOST_PARTS) break;
    const told = bytes.toString('utf8', head, Math.min(start, head + 2000));
    const [, name] = / name="([^"]*)"/i.exec(told) ?? [];
    const [, fileName] = / filename="([^"]*)"/i.exec(told) ?? [];
    const content = bytes.subarray(start, end);
    if (name) form[name] = fileName === undefined ? content.toString() : fileOf(fileName, content);
    at = end + LINE.length;
  }
  return refuse(400, '请求内容无法识别');
}

const fileOf = (name: string, content: Buffer<ArrayBuffer>): SentFile => ({
  name,
  size: content.length,
  bytes: async () => content,
  text: async () => content.toString(),
});
