/*
 * Holds the fixed wording for the five emotions and the rule that turns a distance from the ideal
 * into a status. The status selects one of the three `manifest` sentences, and `win` points back
 * to another key of the same table. The wording is kept in its source language, so whoever shows
 * it has to translate it.
 */
import type { EmotionStatus } from '@/analyses/emotion/emotionRecords';
import type { Emotion } from '../../archive/scores/emotionScores';

/**
 * The `win` entries form one closed ring: 怒 yields to 悲, 悲 to 喜, 喜 to 恐, 恐 to 思, and 思 to 怒.
 * Changing one alone would leave an emotion that overcomes two others and one that overcomes none.
 */
type EmotionText = {
  classic: string;
  manifest: Record<EmotionStatus, string>;
  advice: readonly string[];
  /** Which one overcomes it, and why. */
  win: Emotion;
  reason: string;
};

/** What the old books and everyday life say of the five emotions. */
export const EMOTION_TEXTS: Record<Emotion, EmotionText> = {
  怒: {
    classic: '《素问·阴阳应象大论》：“怒伤肝，悲胜怒。”',
    manifest: {
      balanced: '该坚持的会坚持，说完也就放下了。',
      excess: '容易急，两胁发紧，夜里一两点容易醒。',
      deficient: '事事退让，话到嘴边又咽回去，胸口发闷。',
    },
    advice: ['说话前先慢慢呼一口气', '按揉太冲，每侧两分钟', '晚上十一点前睡，让肝血归藏'],
    win: '悲',
    reason: '金能制木，听一首低回的曲子，火气就落下来。',
  },
  喜: {
    classic: '《素问·举痛论》：“喜则气和志达，荣卫通利。”',
    manifest: {
      balanced: '心里是松的，做事有兴致，睡得也安稳。',
      excess: '兴奋得停不下来，心跳偏快，入睡晚。',
      deficient: '提不起兴致，笑得少，早上不想开始。',
    },
    advice: ['每天留半小时给喜欢的事', '午间闭目十五分钟，养一养心', '把今天的一件好事讲给家人听'],
    win: '恐',
    reason: '水能制火，想一想还没做完的事，心就收回来了。',
  },
  思: {
    classic: '《素问·举痛论》：“思则心有所存，神有所归，正气留而不行，故气结矣。”',
    manifest: {
      balanced: '想得清楚，也放得下，胃口不受影响。',
      excess: '同一件事反复想，胃口变差，肚子容易胀。',
      deficient: '注意力散，事情做到一半就换另一件。',
    },
    advice: ['把惦记的事写下来，定一个处理的时间', '饭后慢走十五分钟', '吃饭时不看手机，不谈难题'],
    win: '怒',
    reason: '木能制土，痛快地动一动、喊一声，结住的气就开了。',
  },
  悲: {
    classic: '《素问·举痛论》：“悲则心系急，肺布叶举……荣卫不散，热气在中，故气消矣。”',
    manifest: {
      balanced: '会难过，也会过去，呼吸是顺的。',
      excess: '容易叹气，说话没力气，看什么都淡淡的。',
      deficient: '很久没有为什么事动过心，感受变得迟钝。',
    },
    advice: ['上午晒二十分钟太阳', '清晨做十次深长的呼吸', '约一位朋友当面说说话'],
    win: '喜',
    reason: '火能制金，去见一个让你笑的人，气就聚回来了。',
  },
  恐: {
    classic: '《素问·举痛论》：“恐则精却，却则上焦闭，闭则气还，还则下焦胀。”',
    manifest: {
      balanced: '知道小心，但不被担心牵着走。',
      excess: '心里不踏实，腰膝发软，夜里起夜多。',
      deficient: '胆子大过了头，累了也不知道停。',
    },
    advice: ['睡前温水泡脚十二分钟', '按揉太溪，每侧两分钟', '把担心的事分成今天能做的一小步'],
    win: '思',
    reason: '土能制水，把事情想明白、写下来，怕就小了。',
  },
};

/** Beyond so many points from the ideal an emotion is out of balance. */
const TOLERANCE = 3;

/**
 * Both limits are themselves still balanced: 3 and -3 give `balanced`, 4 gives `excess` and -4
 * gives `deficient`.
 */
export const emotionStatus = (delta: number): EmotionStatus =>
  delta > TOLERANCE ? 'excess' : delta < -TOLERANCE ? 'deficient' : 'balanced';
