import { GO, type UntilHelp } from './untilHelp';

export const APPENDIX: UntilHelp = {
  go: GO,
  why: ['右下腹越来越疼，要先排除阑尾炎，拖穿了就麻烦。', '验个血、做个超声，就知道要不要手术。'],
  meanwhile: '侧着蜷腿躺，别热敷、别揉，叫人送，带上身份证。',
  eat: '先别吃喝，可能今天就要手术。',
  medicine: '止疼药先别吃，会盖住疼，让医生摸不准。',
  lie: '侧躺，腿蜷起来会松一点。',
  hope: '去得早，是个小手术，两三天就能回家。',
  eased: '忽然不疼了也要现在去：有时是穿了，疼反而轻一阵。发烧、肚子发硬，马上打 120。',
};
