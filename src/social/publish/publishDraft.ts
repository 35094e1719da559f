import { zh } from '@/i18n/zh';

import { ensureProfile } from '../feed/feedClient';
import type { ZodererIdentity } from '../feed/feedRecords';
import { publishPost, type PostDraft, type PublishFailure } from '../feed/publishing';
import { uploadPostImage } from '../feed/uploads';

type Refusal = PublishFailure | 'pictures-lost';

/** What is told of words that were not taken. */
export const REFUSALS: Record<Refusal, string> = zh({
  'content-empty': '写点什么再发布吧',
  'content-too-long': '内容太长了，请控制在 2000 字以内',
  'too-many-images': '最多分享 9 张图片',
  'topic-too-long': '话题太长了，请控制在 30 字以内',
  banned: '内容含有违规或医疗宣称词汇，请调整后重试',
  'no-profile': '网络异常，请稍后重试',
  'not-kept': '网络异常，请稍后重试',
  'pictures-lost': '图片上传失败，请检查网络',
});

/** Publishes a post with pictures that still lie on the device. A picture is never left out in silence. */
export async function publishDraft(
  draft: Omit<PostDraft, 'images'>,
  pictures: readonly string[],
  me: ZodererIdentity,
): Promise<{ refusal: Refusal } | { source: 'cloud' | 'local' }> {
  const images: string[] = [];
  for (const picture of pictures) {
    const url = await uploadPostImage(picture);
    if (!url) return { refusal: 'pictures-lost' };
    images.push(url);
  }
  await ensureProfile(me.nickname, me.constitution ?? null);
  const result = await publishPost({ ...draft, images }, me);
  return result.ok ? { source: result.source } : { refusal: result.reason };
}
