import type { ChatRouteParams } from '@/core/navigation/chatRoute';
import { writtenByApp } from '@/core/navigation/writtenByApp';

import { handOverOf, type HandOver } from './handOver';

const PHOTO = { key: 'k1', url: 'https://a/1.jpg', isHuman: true };
const PHOTOS = JSON.stringify([PHOTO, { key: 'k2' }, null, { url: 'u' }]);

test.each<[string, Partial<ChatRouteParams>, HandOver]>([
  [
    'words with photos are one message',
    { message: ' 这是什么 ', isTyped: '1', attachImages: PHOTOS },
    { words: { text: '这是什么', images: [PHOTO] } },
  ],
  [
    'a prepared question',
    { question: '怎样安神', attachImages: '{' },
    { words: { text: writtenByApp('怎样安神'), images: [] } },
  ],
  [
    'spoken words',
    { message: '你好', isVoice: '1', voiceAudioKey: 'a', voiceDuration: 'x' },
    { spoken: { text: '你好', audioKey: 'a', audioUrl: '', audioDuration: 0 } },
  ],
  [
    'a photo of the camera',
    { conversationId: 'c', attachImageKey: 'k1', attachImageUrl: 'u', attachLabel: '舌象' },
    { photos: { images: [{ key: 'k1', url: 'u', isHuman: false }], label: '舌象' } },
  ],
  [
    'a file',
    { attachFileKey: 'f', attachFileSize: 12, attachFileExcerpt: '' },
    { file: { key: 'f', url: '', name: '未命名文件', size: 12, mime: '', category: '' } },
  ],
  ['a feature', { quickFeature: '2' }, { quickFeature: 2 }],
  ['nothing that is known', { quickFeature: '7' as '1', attachImages: '[]' }, {}],
])('hands over %s', (_, params, handOver) => {
  expect(handOverOf(params)).toEqual(handOver);
});
