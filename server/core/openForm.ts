import { setImmediate as aMoment } from 'node:timers/promises';
import { MultipartParser, type MultipartPart } from '@remix-run/multipart-parser';
import type { SentFile } from './fileTypes';
import { refuse } from './refuse';

const MOST_PARTS = 50;
/** In bytes: what stands in the fields beside a file. */
const LONGEST_FIELD = 1024 * 1024;

type Form = Record<string, string | SentFile>;

const unreadable = () => refuse(400, '请求内容无法识别');

/** Reads a form while it arrives, so that no piece of it takes long, and gives its parts by their names. */
export function openForm(contentType = '') {
  const [, quoted, plain] = /boundary=(?:"([^"]+)"|([^;\s]+))/i.exec(contentType) ?? [];
  const parser = parserFor(quoted ?? plain ?? unreadable());
  const parts: MultipartPart[] = [];

  return {
    take(piece: Uint8Array) {
      try {
        parts.push(...parser.write(piece));
      } catch {
        unreadable();
      }
    },

    async read(): Promise<Form> {
      const form: Form = Object.create(null);
      try {
        parser.finish();
        for (const part of parts) {
          if (!part.name) continue;
          const isFile = part.filename !== undefined;
          if (!isFile && part.size > LONGEST_FIELD) unreadable();
          form[part.name] = isFile ? fileOf(part.filename!, await joined(part)) : part.text;
        }
      } catch {
        unreadable();
      }
      return form;
    },
  };
}

function parserFor(boundary: string) {
  try {
    // How much comes is limited where it comes in.
    const size = { maxFileSize: Infinity, maxTotalSize: Infinity };
    return new MultipartParser(boundary, { maxParts: MOST_PARTS, ...size });
  } catch {
    return unreadable();
  }
}

const PORTION = 4 * 1024 * 1024;

/** To put a large file together at once would hold everybody up. */
async function joined({ size, content }: MultipartPart): Promise<Buffer<ArrayBuffer>> {
  const whole = Buffer.allocUnsafeSlow(size);
  let at = 0;
  let pausedAt = 0;
  for (const piece of content) {
    whole.set(piece, at);
    at += piece.length;
    if (at - pausedAt < PORTION) continue;
    pausedAt = at;
    await aMoment();
  }
  return whole;
}

const fileOf = (name: string, content: Buffer<ArrayBuffer>): SentFile => ({
  name,
  size: content.length,
  bytes: async () => content,
  text: async () => content.toString(),
});
