import type { Form } from '../officialPairs';

type FormText = {
  /** In words with blanks between them, the first of which can stand alone. */
  role: string;
  /** What in nature the form is like. */
  image: string;
  motto: string;
  careers: readonly string[];
  /** Goes on from what the element says. */
  stress: string;
  growth: readonly string[];
  love: string;
  taboos: readonly string[];
  sweet: readonly string[];
  wealth: { type: string; desc: string };
  /** What the form adds to the element's radar. */
  shift: readonly number[];
};

/** What a type has from its form. */
export const FORM_TEXTS: Record<Form, FormText> = {
  君: {
    role: '主心骨 定方向的人',
    image: '日当天心，自己不动，四时都有了次序',
    motto: '先把自己站稳，再去托住别人',
    careers: ['项目负责人', '校长'],
    stress: '这时先定下最要紧的一件，其余放一放。',
    growth: ['把“听我的”换成“你怎么看”。', '大事定了就放手，别替每个人操心到底。'],
    love: '相处时愿意担起方向，也盼着对方看见自己的担子',
    taboos: ['当众驳他的面子', '答应了又反悔'],
    sweet: ['认真听他把话说完', '一起定一个长久的计划'],
    wealth: { type: '掌舵型', desc: '先定用途再花，大钱自己拍板' },
    shift: [6, 4, 4, 0, 2, 0],
  },
  岳: {
    role: '压舱石 托得住的人',
    image: '山立在原野上，云来云去，它只管站着',
    motto: '慢一点，稳一点，到得更远',
    careers: ['档案修复', '园林'],
    stress: '这时别急着答复，出去走一圈再回来。',
    growth: ['给每个决定写上日期，到了那天就定。', '一个月换一条新路走，山也要看看风景。'],
    love: '来得慢，去得更慢，日子越久越暖',
    taboos: ['逼着立刻表态', '忽冷忽热'],
    sweet: ['固定的晚饭', '不说话也自在的散步'],
    wealth: { type: '压舱型', desc: '不追快钱，喜欢放得久、睡得着的' },
    shift: [4, -4, 8, -4, 2, 0],
  },
  风: {
    role: '信使 带来消息的人',
    image: '风行草上，没有门的地方，它也过得去',
    motto: '能转弯的地方，都是路',
    careers: ['记者', '向导'],
    stress: '这时先坐定十分钟，再决定往哪边走。',
    growth: ['手上同时最多开两件事，做完一件再换。', '答应别人之前，先看一眼日历。'],
    love: '相处时要有新鲜，也要有各自的空气',
    taboos: ['事事要他报备', '一成不变的周末'],
    sweet: ['临时起意的小旅行', '新开的小店'],
    wealth: { type: '活水型', desc: '钱来钱去都快，机会多，也容易漏' },
    shift: [-4, 8, -6, 4, 0, 6],
  },
  雷: {
    role: '先锋 打开局面的人',
    image: '惊蛰一声，关了一冬的门都开了',
    motto: '力气用在点上，声音就不必大',
    careers: ['应急指挥', '产品攻坚'],
    stress: '这时先慢呼三口气，再开口或动手。',
    growth: ['开口前数三下，力气一样大，伤人少一半。', '做完一件大事，认真歇一天。'],
    love: '说爱就爱，说吵就吵，从不隔夜',
    taboos: ['翻旧账', '拖着不给答复'],
    sweet: ['一起完成一件难事', '直接说“你真行”'],
    wealth: { type: '冲锋型', desc: '看准就出手，赚得猛时最该留下一半' },
    shift: [4, 0, -4, 8, -2, 2],
  },
  渊: {
    role: '守夜人 看得深的人',
    image: '水停下来成了渊，越深的地方越安静',
    motto: '看得深的人，更要记得浮上来透气',
    careers: ['编剧', '数据分析'],
    stress: '这时找一个信得过的人，说出一半就轻一半。',
    growth: ['每周约一个人出来，哪怕只是喝杯茶。', '把担心写在纸上，写完就合上本子。'],
    love: '话不多，陪伴很长，懂的人自然懂',
    taboos: ['追问他不想说的', '拿他的心事开玩笑'],
    sweet: ['安静地陪着', '记得他说过的小事'],
    wealth: { type: '深藏型', desc: '看得远、藏得深，很少有人知道你有多少' },
    shift: [0, -6, 2, -2, 8, 4],
  },
};
