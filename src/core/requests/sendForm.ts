import { File, FileMode, Paths, type FileHandle } from 'expo-file-system';

import { randomUuid } from '@/core/storage/randomUuid';

const PIECE_BYTES = 1024 * 1024;

/** What the phone's own `FormData` says of itself. */
type Part = { headers: Record<string, string> } & ({ string: string } | { uri: string });
type Form = { getParts: () => Part[] };

export type FormRequest = {
  method: string;
  headers: Record<string, string>;
  body: FormData;
  signal: AbortSignal;
};

/** Sends a form from the disk, where it is put together first: `fetch` would hold its files in memory three times over. */
export async function sendForm(
  url: string,
  { method, headers, body, signal }: FormRequest,
): Promise<Response> {
  const boundary = `form-${randomUuid()}`;
  const written = new File(Paths.cache, boundary);
  written.create();
  try {
    await writeForm(written.open(FileMode.WriteOnly), (body as unknown as Form).getParts(), boundary);
    const reply = await written.upload(url, {
      httpMethod: method as 'POST',
      headers: { ...headers, 'Content-Type': `multipart/form-data; boundary=${boundary}` },
      sessionType: 'foreground',
      signal,
    });
    return new Response(reply.body, reply);
  } finally {
    written.delete();
  }
}

async function writeForm(to: FileHandle, parts: Part[], boundary: string): Promise<void> {
  const write = (text: string) => to.writeBytes(new TextEncoder().encode(text));
  try {
    for (const part of parts) {
      const head = Object.entries(part.headers).map(([name, value]) => `${name}: ${value}\r\n`);
      await write(`--${boundary}\r\n${head.join('')}\r\n`);
      await ('uri' in part ? copy(new File(part.uri), to) : write(part.string));
      await write('\r\n');
    }
    await write(`--${boundary}--\r\n`);
  } finally {
    to.close();
  }
}

async function copy(file: File, to: FileHandle): Promise<void> {
  const from = file.open(FileMode.ReadOnly);
  try {
    let piece = await from.readBytes(PIECE_BYTES);
    while (piece.length) {
      await to.writeBytes(piece);
      piece = await from.readBytes(PIECE_BYTES);
    }
  } finally {
    from.close();
  }
}
