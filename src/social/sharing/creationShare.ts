import { callOnce } from '@/core/requests/callOnce';
import { ServerError } from '@/core/requests/callServer';

import type { PostVisibility, ZodererPostKind } from '../feed/feedRecords';

type Shared = Record<string, unknown>;

/** The server makes one post of it. Rejects with an error whose message can be told to the user. */
async function postJson(path: string, body: { images?: string[]; [word: string]: unknown }): Promise<Shared> {
  // Pictures get a new address whenever they are brought to the server.
  const form = JSON.stringify([path, { ...body, images: body.images?.length }]);
  try {
    return (await callOnce<Shared | null>(path, body, { form })) ?? {};
  } catch (error) {
    if (!(error instanceof ServerError)) throw error;
    throw new Error(error.reason ?? `HTTP ${error.status}`, { cause: error });
  }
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
