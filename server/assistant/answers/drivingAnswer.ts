import type { Answerer } from './answer';

const DRIVES = /开着?(自己的)?车|驾车|驾驶|在?高速上开|开了.{0,6}(小时|公里)/;
const IS_OVER = /昨|前天|上周|到家|回家|开完车|停好|停下来了/;

/** Whether somebody says that they are at the wheel, or are about to be. */
export const isDriving = (text: string) => DRIVES.test(text) && !IS_OVER.test(text);

/** What nobody should drive with; the first that holds counts. */
const UNFIT_TO_DRIVE: readonly (readonly [RegExp, string])[] = [
  [
    /喝.{0,4}[酒杯]|酒后|[白红啤]酒|醉/,
    '喝了酒就别开车，一杯也不行，叫代驾或打车。睡一觉也未必散得完，第二天头还沉，就再等等。',
  ],
  [
    /药|胶囊|褪黑素/,
    '先看药盒：写着“嗜睡”或“不得驾驶”的，吃了就别开车。感冒药、过敏药、晕车药和安眠药，很多都让人犯困。',
  ],
  [
    /头?[晕昏](?!车)|发黑|看不清|心慌|心悸|心跳|手抖|发抖|发麻|恶心|想吐|难受|不舒服/,
    '先减速，打开双闪，把车停到安全的地方，别再往前开。停下来还是不对劲，就打 120，说清你在哪条路上。',
  ],
  [
    /困|睡着|瞌睡|眼皮|睁不开|走神|疲劳|累|乏/,
    '别再开了，就近找服务区或停车场停下，睡二十分钟，醒来走几步再上路。开窗、听歌、喝咖啡，都顶不住真的困。',
  ],
];

/** At the wheel the first advice is to stop: what else helps can wait. */
export const drivingAnswer: Answerer = ({ text }) => {
  const found = isDriving(text) && UNFIT_TO_DRIVE.find(([trouble]) => trouble.test(text));
  return found ? { text: found[1] } : undefined;
};
