/** A sound as players ask for it: phones take it piece by piece, and browsers can only go back in what comes so. */
export function soundReply(bytes: Uint8Array<ArrayBuffer>, range: string | undefined): Response {
  const headers = {
    'content-type': 'audio/wav',
    'accept-ranges': 'bytes',
    'cache-control': 'public, max-age=86400',
  };
  const [, first, last] = /^bytes=(\d*)-(\d*)$/.exec(range ?? '') ?? [];
  if (!first && !last) return new Response(bytes, { headers });
  const start = first ? Number(first) : Math.max(0, bytes.length - Number(last));
  const end = Math.min(first && last ? Number(last) : Infinity, bytes.length - 1);
  if (start > end) {
    return new Response(null, { status: 416, headers: { 'content-range': `bytes */${bytes.length}` } });
  }
  return new Response(bytes.subarray(start, end + 1), {
    status: 206,
    headers: { ...headers, 'content-range': `bytes ${start}-${end}/${bytes.length}` },
  });
}
