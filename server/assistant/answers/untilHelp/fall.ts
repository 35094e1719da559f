import { CALL, type UntilHelp } from './untilHelp';

export const FALL: UntilHelp = {
  go: CALL,
  why: ['骨头或脊柱伤了，一扶就可能伤到神经，等人来抬。', '老人摔了，当时不疼也可能裂了。'],
  meanwhile: '照原样躺着，盖件衣服。问哪里疼、头碰到没有、手脚能不能动，记下来告诉医生。',
  eat: '先别吃喝，到了可能要手术。',
  medicine: '先别吃止疼药，也别抹药酒。',
  lie: '照他现在的样子躺着，别扶、别拉，等人来抬。',
  hope: '骨头能接上，只要路上没动坏。',
  eased: '能动了也要今天去拍片：骨头裂了，常常还能走。头晕、吐或越来越疼，马上打 120。',
};
