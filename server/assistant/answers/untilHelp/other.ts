import type { UntilHelp } from './untilHelp';

export const OTHER: UntilHelp = {
  go: '今天就去医院',
  why: [
    '医生当面看一眼，比在家猜稳当。',
    '这样的事早一天看，常常就好治得多。',
    '今天去，是怕拖出别的来，不是吓你。',
  ],
  meanwhile: '先歇着，别使劲。记下几点开始、后来怎么变的，平时吃的药带上。',
  medicine: '先别自己加药，免得盖住样子。平时的药照常，带上药盒给医生看。',
  guess: '光听说分不出来，让医生看一眼就清楚。',
  hope: '今天看上，多半都有办法。',
};
