import type { UiDictionary } from '../uiDictionary';

/** Why the app asks for something, as the phone itself tells it. */
export const PHONE_EN: UiDictionary = {
  '拍摄面、舌、手等照片，由 AI 辨识并记入档案。':
    'To photograph your face, tongue and hands, which the AI looks at and your archive keeps.',
  '用语音提问、通话，或录音做闻诊。':
    'To ask by voice, to call, and to record your voice for an examination.',
  '从相册选取照片提问或存入档案。': 'To choose photos to ask about or to keep in your archive.',
  '把海报与报告图片存入相册。': 'To save posters and reports among your photos.',
  '按所在地显示天气与节令建议，并记录运动的路程。':
    'To show the weather and seasonal advice for where you are, and to measure how far you run.',
  '用指纹或面容解锁生命档案。': 'To unlock your Life Archive with your face.',
};
