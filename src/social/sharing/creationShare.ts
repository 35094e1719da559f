import { callServer } from '@/core/requests/callServer';

import type { PostVisibility, ZodererPostKind } from '../feed/feedRecords';

type Shared = Record<string, unknown>;

/** The server makes one post of it. */
async function postJson(path: string, body: { images?: string[]; [word: string]: unknown }): Promise<Shared> {
  // Pictures get a new address whenever they are brought to the server.
  const form = JSON.stringify([path, { ...body, images: body.images?.length }]);
  return (await callServer<Shared | null>(path, { body, once: { form } })) ?? {};
}

type TextOptions = { topic?: string; kind?: ZodererPostKind; images?: string[]; tags?: string[] };

export const shareTextToZoderer = (
  content: string,
  visibility: PostVisibility = 'public',
  options: TextOptions = {},
): Promise<Shared> => postJson('/creation-share/text', { content, visibility, ...options });

export const shareMusicToZoderer = (
  trackId: number | string,
  visibility: PostVisibility = 'public',
  caption?: string,
): Promise<Shared> => postJson('/creation-share/music', { trackId, visibility, caption });

export const shareAromaToZoderer = (
  blend: object,
  visibility: PostVisibility = 'public',
  options: { purposeLabel?: string; caption?: string } = {},
): Promise<Shared> => postJson('/creation-share/aroma', { blend, visibility, ...options });
