import type { ChatFileRef, ChatImageRef, ChatRouteParams } from '@/core/navigation/chatRoute';
import type { SpokenMessage } from '@/core/voice/transcription';
import { writtenByApp } from '@/core/navigation/writtenByApp';
import { tg } from '@/i18n/translate';

import type { QuickFeatureId } from '../conversation/chatMessage';
import { QUICK_FEATURES } from '../conversation/quickFeatures';

/** What another screen wants said or done in the conversation. Values come as that screen packed them. */
export type HandOver = {
  words?: { text: string; images: readonly ChatImageRef[] };
  spoken?: SpokenMessage;
  photos?: { images: readonly ChatImageRef[]; label?: string };
  file?: ChatFileRef;
  quickFeature?: QuickFeatureId;
};

export function handOverOf(params: Partial<ChatRouteParams>): HandOver {
  const text = textOf(params.message) || (params.question ? writtenByApp(textOf(params.question)) : '');
  const images = params.attachImages ? imageRefsOf(params.attachImages) : singleImageOf(params);
  const recording = recordingOf(params);
  const feature = Number(params.quickFeature) as QuickFeatureId;
  return {
    ...(text && (recording ? { spoken: { text, ...recording } } : { words: { text, images } })),
    ...(!text && images.length > 0 && { photos: { images, label: params.attachLabel } }),
    ...(params.attachFileKey && { file: fileOf(params, params.attachFileKey) }),
    ...(Object.hasOwn(QUICK_FEATURES, feature) && { quickFeature: feature }),
  };
}

/** Reads a JSON list of pictures; what has no key or address is left out. */
export function imageRefsOf(json: string | undefined): ChatImageRef[] {
  try {
    const list: unknown = JSON.parse(json ?? '[]');
    return Array.isArray(list)
      ? list
          .filter((image) => image?.key && image?.url)
          .map(({ key, url, isHuman }) => ({ key, url, isHuman: isHuman === true }))
      : [];
  } catch {
    return [];
  }
}

function singleImageOf({ attachImageKey, attachImageUrl, attachImageIsHuman }: Partial<ChatRouteParams>) {
  if (!attachImageKey) return [];
  return [{ key: attachImageKey, url: attachImageUrl ?? '', isHuman: String(attachImageIsHuman) === '1' }];
}

function recordingOf({ isVoice, voiceAudioKey, voiceAudioUrl, voiceDuration }: Partial<ChatRouteParams>) {
  if (String(isVoice) !== '1' || !voiceAudioKey) return undefined;
  return {
    audioKey: voiceAudioKey,
    audioUrl: voiceAudioUrl ?? '',
    audioDuration: Number(voiceDuration) || 0,
  };
}

const fileOf = (params: Partial<ChatRouteParams>, key: string): ChatFileRef => ({
  key,
  url: params.attachFileUrl ?? '',
  name: params.attachFileName || tg('未命名文件'),
  size: Number(params.attachFileSize) || 0,
  mime: params.attachFileMime ?? '',
  category: params.attachFileCategory ?? '',
  textExcerpt: params.attachFileExcerpt || undefined,
});

const textOf = (value: unknown) => (value === undefined || value === null ? '' : String(value).trim());
