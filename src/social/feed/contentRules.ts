/** Claims that nobody may publish. */
export const BANNED_WORDS = [
  '治愈',
  '根治',
  '抗癌',
  '特效药',
  '神医',
  '包治',
  '百分百有效',
  '保证有效',
  '取代药物',
  '停药',
  '偏方治',
  '神药',
  '仙丹',
  '壮阳',
  '减肥药',
];

export const LONGEST_CONTENT = 2000;
export const MOST_IMAGES = 9;
export const LONGEST_TOPIC = 30;

/** The text as it is published; null when it is refused. */
export function sanitizeContent(text?: string | null): string | null {
  const content = (text ?? '').trimEnd();
  const isRefused = !content || content.length > LONGEST_CONTENT;
  return isRefused || BANNED_WORDS.some((word) => content.includes(word)) ? null : content;
}

type Checked = { content: string; images: readonly unknown[]; topic?: string | null };

export type PublishRefusal = 'content-empty' | 'content-too-long' | 'too-many-images' | 'topic-too-long';

/** The first reason why something may not be published; null when it may. */
export function validatePublish({ content, images, topic }: Checked): PublishRefusal | null {
  if (!content.trim()) return 'content-empty';
  if (content.length > LONGEST_CONTENT) return 'content-too-long';
  if (images.length > MOST_IMAGES) return 'too-many-images';
  if (topic && topic.length > LONGEST_TOPIC) return 'topic-too-long';
  return null;
}
