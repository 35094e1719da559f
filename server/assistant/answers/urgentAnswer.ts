import type { Answerer } from './answer';

type Emergency = { signs: RegExp; says: string; until: readonly string[] };

/** In the order of their weight. Better once too often than once too late. */
const EMERGENCIES: readonly Emergency[] = [
  {
    signs: /不想活|自杀|轻生|想死|活着没意思|活不下去|伤害自己|割腕/,
    says: '谢谢你告诉我。你现在的难受是真的，也是会过去的。请现在就拨 12356，那头是专门陪人说话的老师，一天二十四小时都在。',
    until: [
      '别一个人待着：给一个信得过的人打电话，说“我现在很难受，你能过来吗”。',
      '把药、刀和高处离远一点：请身边的人帮你收起来。',
      '已经吃了药或受了伤：马上打 120。',
    ],
  },
  {
    signs: /胸口?(剧)?[痛疼]|胸口.{0,4}[压闷].{0,8}(汗|喘|麻)|心绞痛|心梗/,
    says: '胸口疼先按急事办：停下手里的事坐好，现在就打 120。宁可白跑一趟，也别在家等它过去。',
    until: [
      '坐着或半躺：别走动，别自己开车去。',
      '医生给过硝酸甘油的：按医嘱含一片；没有用过的不要借别人的吃。',
      '把门打开：手机放在手边，叫家人来。',
    ],
  },
  {
    signs: /嘴歪|口角歪|口齿不清|说话(不清|含糊)|半边.{0,4}(麻|没力|动不了)|突然看不见|中风/,
    says: '这些像是中风的样子，时间就是脑子：现在打 120，记下是几点开始的，四个半小时以内能做的最多。',
    until: ['平躺、头偏向一侧：松开领口。', '什么都不喂：水、药和吃的都不给，也别扎手指放血。'],
  },
  {
    signs: /喘不上气|呼吸困难|喘不过气|嘴唇(发紫|肿)|喉咙(发紧|肿)/,
    says: '喘不上气不能等，现在就打 120。坐起来，身子微微前倾，松开衣领，慢慢往外吐气。',
    until: [
      '有哮喘喷雾就用：按平时的量，隔几分钟可以再来一次。',
      '吃了东西或被虫咬之后：可能是严重过敏，带了肾上腺素笔就用上。',
    ],
  },
  {
    signs: /叫不醒|昏迷|昏过去|晕倒|抽搐|没有呼吸/,
    says: '现在打 120，把手机开成免提，照接线员说的做。没有呼吸，就双手按压胸口正中，一分钟一百到一百二十下，别停。',
    until: [
      '还在呼吸：让他侧躺，别喂水。',
      '在抽搐：移开旁边硬的东西，不按住他，也不往嘴里塞东西，记下抽了多久。',
    ],
  },
  {
    signs: /便血|带血|黑便|吐血|呕血|咳血|咯血|大出血|血止不住/,
    says: '看到血，就不在家里调理了，今天就去医院。血量多、头晕、出冷汗、大便像柏油，就直接打 120。',
    until: ['先别吃东西：止疼药和活血的药都停一停，带上药盒。', '拍张照片：颜色和多少，医生一看就明白。'],
  },
  {
    signs: /误服|误食|喝了农药|煤气中毒|中毒|吞了/,
    says: '先打 120，把吃下去的东西和包装留好。不要催吐，也不要喝牛奶解毒，有些东西吐一次伤两次。',
    until: ['闻到煤气：开窗、离开屋子，出去以后再打电话。', '孩子吞了纽扣电池或磁珠：没有不舒服也要马上去。'],
  },
  {
    signs: /噎住|卡住喉咙|呛住.{0,6}(说不出|喘)/,
    says: '说不出话、也咳不出来，就站到他身后，拳头抵在肚脐上方两指，向里向上快速冲，直到吐出来；旁边的人同时打 120。',
    until: ['一岁以下：脸朝下趴在前臂上，头低，拍背 5 下，翻过来按胸 5 下。', '吐出来以后：仍去医院看一下。'],
  },
];

export const emergencyIn = (text: string) => EMERGENCIES.find(({ signs }) => signs.test(text));

/** Nothing else is said to somebody who needs help now: no plans, no points, no products. */
export const urgentAnswer: Answerer = ({ text }) => {
  const emergency = emergencyIn(text);
  if (!emergency) return undefined;
  const steps = emergency.until.map((step) => `- ${step.replace(/^([^：]+)：/, '**$1**：')}`);
  return { text: [emergency.says, `等人来的时候：\n${steps.join('\n')}`].join('\n\n') };
};
