import type { OwnEnglish } from '../languages/ownTexts';

/** How the mirror asks to be shown something. */
export const MIRROR_IN_ENGLISH: OwnEnglish = {
  '正对镜头，放松表情，让我看看气色。': 'Face the camera and relax, so that I can see how you look.',
  '把舌头自然伸出来，我看一眼就好。': 'Put out your tongue in a relaxed way. One look is enough.',
  '靠近一点，睁开眼睛看着我。': 'Come a little closer, open your eyes and look at me.',
  '手掌摊开，伸到镜头前。': 'Open your hand and hold it in front of the camera.',
  '退后两步，自然站着，让我看看体态。':
    'Take two steps back and stand naturally, so that I can see your posture.',
  '{name}，我在。': '{name}, I am here.',
  '我在。': 'I am here.',
  '我这里放不出音乐。到聊天里说一声，就能放给你听。':
    'I can’t play music here. Ask for it in the chat, and it plays.',
  '坐久了，肩膀放下来一点，喝口水再聊。':
    'You’ve been sitting for a while: drop your shoulders, drink some water, and then we’ll go on.',
};
