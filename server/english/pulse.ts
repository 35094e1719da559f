import type { OwnEnglish } from '../languages/ownTexts';
import { pulsesInEnglish, SYNDROMES_IN_ENGLISH } from './examinations';

/** What a pulse tells. */
export const PULSE_IN_ENGLISH: OwnEnglish = {
  ...SYNDROMES_IN_ENGLISH,
  ...pulsesInEnglish((name) => name),

  平和: 'Balanced',
  胃气充盈: 'Good stomach Qi',
  心: 'Heart',
  有热: 'Heat',
  '肾/心': 'Kidney and heart',
  阳虚寒象: 'Cold from weak Yang',

  '脉来从容和缓，一息四五至，节律整齐，胃气充盈，属平和之象。':
    'Calm and even, four to five beats a breath, with good stomach Qi: a balanced pulse.',
  '三餐定时，七分饱，护住这份胃气': 'Eat at regular hours and stop before you are full',
  '晚上十一点前睡，白天散步半小时': 'Sleep before eleven and walk for half an hour by day',
  '脉来略快而势仍和缓，多见于饭后、走动之后，气血正在行开。':
    'A little quick but still gentle, as after a meal or a walk.',
  '静坐一刻钟后再测一次，更能看出平时的脉': 'Sit quietly for a quarter of an hour and measure again',
  今天少喝浓茶和咖啡: 'Little strong tea and coffee today',
  '脉来偏快，心经有热，也可能是刚活动过或心里有事。':
    'Quick: heat in the heart, or you have just been active or have something on your mind.',
  '先喝几口温水，慢慢呼气十次，一刻钟后再测':
    'Drink some warm water, breathe out slowly ten times, and measure again in a quarter of an hour',
  '这两天少吃辛辣油炸，晚饭清淡些': 'Little spicy or fried food for two days, and a light dinner',
  '脉搏太慢了，先顾身体，脉象放一放。':
    'Your pulse is far too slow. See to that first; what it says can wait.',
  '脉搏太快了，先顾身体，脉象放一放。':
    'Your pulse is far too fast. See to that first; what it says can wait.',
  '脉来偏慢，阳气推动不足，手脚容易凉；常年锻炼的人脉也慢。':
    'Slow: Yang pushes too little, and hands and feet grow cold. In athletes it is usual.',
  晚上用温水泡脚十五分钟: 'Soak your feet in warm water for fifteen minutes',
  '少吃生冷，早餐加一碗热粥': 'Little raw or cold food, and warm porridge for breakfast',
  脉带弦意: 'Slightly wiry',
  '脉形偏紧，肝气有些拘着，多与紧张、少眠有关': 'the liver Qi is held back, often by tension or little sleep',
  '把呼气放长，揉按太冲穴左右各一分钟':
    'Breathe out slowly and press the point Taichong on each foot for a minute',
  '本结果仅供参考，不构成医疗诊断；持续不适请及时就医':
    'For reference only, not a medical diagnosis. See a doctor if discomfort persists',
};
