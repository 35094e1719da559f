import type { NineType } from '@/almanac/nineTypes';
import type { Area } from './topic';

type Notes = Record<Area, string>;

/** What a topic's advice means for somebody of this constitution. */
export const CONSTITUTION_NOTES: Record<Exclude<NineType, '平和质'>, Notes> = {
  气虚质: {
    sleep: '累过了头反而睡不着，晚上八点以后就别再赶事了',
    food: '一顿吃多就更乏，少一点、热一点、分开吃',
    mood: '力气不够的时候，心也容易软，先补觉，再谈道理',
    movement: '别练到大汗，练完有精神才算对',
    body: '好得会慢一点，不用急，先把睡眠补满',
  },
  阳虚质: {
    sleep: '脚先暖了，人才睡得沉，今晚泡泡脚',
    food: '冰的和大份生冷先免了，同样的菜，热着吃',
    mood: '天一冷就容易低沉，多到太阳下面站站',
    movement: '等太阳出来再动，出汗马上擦干',
    body: '受了凉会更明显，后腰和肚子先护住',
  },
  阴虚质: {
    sleep: '越晚越精神是假象，十一点前躺下最要紧',
    food: '辣的、烤的少碰，多一点汤水',
    mood: '心里容易起火，先喝口水，话慢一点说',
    movement: '热天别大练，早晚凉快时动就好',
    body: '水喝够，觉睡够，比什么都润',
  },
  痰湿质: {
    sleep: '晚饭一油一晚，夜里就睡得沉重，醒来也累',
    food: '甜的、腻的、黏的减一半，就已经很见效',
    mood: '人一沉就不想动，先走十分钟，心情会跟上来',
    movement: '正需要多动，每次走到微微出汗',
    body: '身上容易沉，清淡三天，会轻不少',
  },
  湿热质: {
    sleep: '酒和夜宵最扰你的觉，先停一周',
    food: '酒、辣、油炸是三把火，先停两周再看',
    mood: '闷热的时候更容易急，屋里凉一点、人少一点',
    movement: '可以练得痛快些，练完及时擦汗换衣',
    body: '多喝温水，大便通畅，火气就有路可走',
  },
  血瘀质: {
    sleep: '睡前热敷一下肩颈，血走开了，人也松了',
    food: '黑木耳、山楂和醋可以常吃，肥肉少一点',
    mood: '闷在心里的事，会让身上更紧，找人说说',
    movement: '最怕久坐，每小时都要起来走两分钟',
    body: '疼的地方宜热不宜冷，刚扭伤、红肿发烫的除外',
  },
  气郁质: {
    sleep: '事情不写下来，就会跟着你上床',
    food: '别带着气吃饭，先坐两分钟再动筷子',
    mood: '先把气放出来：叹气、唱歌、走快一点都算',
    movement: '到户外、和人一起动，比一个人在家练更好',
    body: '心里松一分，身上也会松一分',
  },
  特禀质: {
    sleep: '被褥勤洗，鼻子通了，觉就稳了',
    food: '会过敏的别冒险，新东西一次只试一样',
    mood: '反复发作最磨人，记下诱因，心里就有数',
    movement: '花粉多的日子在屋里练',
    body: '先避开诱因，再谈调养',
  },
};

export type Season = 'spring' | 'summer' | 'autumn' | 'winter';

/** What the season adds to it. */
export const SEASON_NOTES: Record<Season, Notes> = {
  spring: {
    sleep: '白天长起来了，可以早起一点，午后别补太久的觉',
    food: '正是吃嫩叶和豆芽的时候，酸的少一点',
    mood: '人容易急，话到嘴边先喘口气',
    movement: '多伸展，别一上来就拼',
    body: '早晚还凉，腿脚多护一会儿',
  },
  summer: {
    sleep: '夜短，中午那二十分钟别省',
    food: '东西坏得快，剩菜一热就要滚透',
    mood: '天热火气大，屋里先凉快下来',
    movement: '挪到清早或傍晚，水带在手边',
    body: '空调别对着吹，出汗要补水',
  },
  autumn: {
    sleep: '跟着天色早一点收工，正好补夏天欠下的觉',
    food: '空气干，汤水和梨可以多一点',
    mood: '天黑得早，心里容易空，傍晚约个人走走',
    movement: '最舒服的季节，趁现在把习惯养起来',
    body: '早晚温差大，脖子先护住',
  },
  winter: {
    sleep: '夜长，早半小时上床最划算',
    food: '一碗热汤比什么补品都实在',
    mood: '太阳少，上午出去照一照，心会亮一点',
    movement: '等太阳出来再出门，热身多做五分钟',
    body: '先把后腰、肚子和脚暖住',
  },
};
