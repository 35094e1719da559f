/*
 * Holds the fixed Chinese wording for each module of a person's archive: how it acts on the body,
 * how it is read, what to do, which books are cited, and what to say when there is nothing to go
 * by. The table is plain data and reckons nothing. Its entries share one shape, and modules that
 * wait for the same missing fact share one sentence for it.
 */
import type { ArchiveModuleKey } from '@/analyses/modules/moduleRecords';

type ModuleText = {
  title: string;
  /**
   * Agrees with the talent of the same key in MODULES: 天 where that says tian, 地 where it says di.
   * A module that changes sides there has to change here too.
   */
  dimension: '天' | '地';
  /** What it does to the body. */
  impact: string;
  /** How the old books read it, and what to do about it. */
  reading: string;
  care: string;
  /**
   * The sources in the order of the texts above: the first backs `impact`, the second `reading`.
   * Both are plain strings, so swapping them still compiles. One work may stand twice, as for
   * astronomy, while wuyun cites two different ones.
   */
  classics: readonly [impact: string, reading: string];
  /** What is missing where there is nothing to judge it by. */
  untold: string;
};

/**
 * Shared by bazi and wuxing. It asks for the hour as well as the date because moduleReader draws a
 * chart only when the birth has its time.
 */
const NO_BIRTH = '补全出生日期与时辰后，按四柱评定。';
/**
 * Shared by the five modules that are read from the place somebody lives in: weather, region,
 * climate, terrain and water. Without a place none of them yields an element.
 */
const NO_PLACE = '填写现居地后，按当地水土评定。';

/**
 * The Record type requires an entry for every archive module and rejects keys that are none, so a
 * new module does not compile until its texts are written.
 */
export const MODULE_TEXTS: Record<ArchiveModuleKey, ModuleText> = {
  astronomy: {
    title: '天文星象',
    dimension: '天',
    impact: '月亮盈亏牵动气血的涨落：渐圆时气血外达，渐缺时气血内收。',
    reading: '古人看月行事，月初生不泻，月满不补。',
    care: '睡前一小时调暗灯光，跟着夜色安静下来。',
    classics: ['《素问·八正神明论》', '《素问·八正神明论》'],
    untold: '当天的星象还没有推算出来。',
  },
  wuyun: {
    title: '五运六气',
    dimension: '天',
    impact: '一年的主运与客气定下气候的底色，同气的脏腑最先有感觉。',
    reading: '先看岁运，再看当下的客气；偏胜的一方，正是要照顾的一方。',
    care: '换气的前后三天早睡一点，少作大的变动。',
    classics: ['《素问·天元纪大论》', '《素问·六元正纪大论》'],
    untold: '当年的运气还没有推算出来。',
  },
  jieqi: {
    title: '时令节气',
    dimension: '天',
    impact: '节气交替时，身体要换一次节奏，旧的不适常在这几天冒头。',
    reading: '春夏养阳，秋冬养阴，顺着时令走，省力也养人。',
    care: '交节前后饮食清淡，按时入睡。',
    classics: ['《素问·四气调神大论》', '《素问·四气调神大论》'],
    untold: '当天的节气还没有推算出来。',
  },
  weather: {
    title: '气候气象',
    dimension: '天',
    impact: '冷热燥湿先到皮毛与口鼻，再影响睡眠和胃口。',
    reading: '风寒暑湿燥火，来得适时是六气，来得过头便成六淫。',
    care: '出门前看一眼温差，衣服一件一件地增减。',
    classics: ['《素问·气交变大论》', '《素问·至真要大论》'],
    untold: NO_PLACE,
  },
  bazi: {
    title: '先天命理',
    dimension: '天',
    impact: '日主的五行是先天的底子，体力和性情多从这里来。',
    reading: '先天定的是偏好，不是结果；起居饮食能补回大半。',
    care: '先把睡眠和三餐定下来，再谈补与泻。',
    classics: ['《渊海子平》', '《灵枢·天年》'],
    untold: NO_BIRTH,
  },
  wuxing: {
    title: '先天五行能量',
    dimension: '天',
    impact: '五行里最旺的一行最先出力，也最先疲倦。',
    reading: '旺者宜泄，弱者宜扶，先求相生，再用相克。',
    care: '每天给最弱的一行留十分钟，从饮食或穴位做起。',
    classics: ['《灵枢·阴阳二十五人》', '《素问·五运行大论》'],
    untold: NO_BIRTH,
  },
  genetic: {
    title: '基因数据',
    dimension: '天',
    impact: '基因说的是倾向：哪里容易先累，哪里值得早些留意。',
    reading: '禀赋有厚薄，后天能养；倾向不等于一定会发生。',
    care: '把报告带给医生看，按建议的间隔复查。',
    classics: ['《灵枢·天年》', '《灵枢·寿夭刚柔》'],
    untold: '录入基因检测报告后再作评定。',
  },
  familyHistory: {
    title: '家族病史',
    dimension: '天',
    impact: '家人得过的病，提醒你哪些检查要做得早一点。',
    reading: '有得于胎气的，也有得于同桌吃饭的；后一半可以改。',
    care: '把家族史告诉体检医生，每年按时复查。',
    classics: ['《素问·奇病论》', '《素问·奇病论》'],
    untold: '填写家族史后再作评定。',
  },
  region: {
    title: '地域方位',
    dimension: '地',
    impact: '一方水土养一方人，住久了，体质会往当地的方向偏。',
    reading: '东南西北各有所宜，同一种病，在不同的地方治法不同。',
    care: '多吃当地当季的东西，身体适应得快。',
    classics: ['《素问·异法方宜论》', '《素问·异法方宜论》'],
    untold: NO_PLACE,
  },
  climate: {
    title: '气候类型',
    dimension: '地',
    impact: '长年的干湿冷热，决定了最该护住的是肺、脾还是肾。',
    reading: '寒地重在温养，湿地重在健脾，燥地重在润肺。',
    care: '屋里的湿度保持在四成到六成之间。',
    classics: ['《素问·异法方宜论》', '《素问·异法方宜论》'],
    untold: NO_PLACE,
  },
  terrain: {
    title: '地势高下',
    dimension: '地',
    impact: '高处气清而寒，低处气润而重，腿脚和呼吸最先知道。',
    reading: '地有高下，气有温凉，高者气寒，下者气热。',
    care: '运动量一周加一点，先让呼吸跟得上。',
    classics: ['《素问·五常政大论》', '《素问·五常政大论》'],
    untold: NO_PLACE,
  },
  water: {
    title: '水文水土',
    dimension: '地',
    impact: '每天喝的水先过脾胃，再到肾与膀胱。',
    reading: '水有轻重，饮有寒温，合口又合胃的才养人。',
    care: '水烧开放温再喝，一次几口，一天多次。',
    classics: ['《素问·经脉别论》', '《吕氏春秋·尽数》'],
    untold: NO_PLACE,
  },
  dwelling: {
    title: '居处场所',
    dimension: '地',
    impact: '采光、通风和潮气，关系到睡眠，也关系到关节。',
    reading: '居处要密实避风，又要透气见光，太高太低都不久安。',
    care: '每天开窗两次，每次十五分钟，被褥常晒。',
    classics: ['《千金要方·居处法》', '《千金要方·居处法》'],
    untold: '填写居住场所后再作评定。',
  },
  diet: {
    title: '物产饮食',
    dimension: '地',
    impact: '口味偏向哪一味，那一味所入的脏腑就多用一分力。',
    reading: '五谷为养，五果为助，五味调和，不偏一味。',
    care: '最爱的那一味每周减两餐，换成清淡的。',
    classics: ['《素问·五脏生成》', '《素问·脏气法时论》'],
    untold: '填写饮食偏好后再作评定。',
  },
};
