import type { FiveElement } from '@/almanac/fiveElements';

export type RegionTexts = {
  /** The provinces, by the words that their names begin with. */
  provinces: string;
  element: FiveElement;
  direction: string;
  climateZone: string;
  reading: string;
  climate: { type: string; feature: string; effect: string };
  terrain: { type: string; effect: string };
  water: { quality: string; hardness: string; feature: string; effect: string };
  specialty: string;
};

/** How one lives in each part of the country. */
const REGIONS: readonly RegionTexts[] = [
  {
    provinces: '辽宁 吉林 黑龙江',
    element: '水',
    direction: '东北方',
    climateZone: '中温带湿润区',
    reading: '东北寒水之地，利于收藏，重在护住阳气',
    climate: {
      type: '温带季风气候',
      feature: '冬季漫长寒冷，夏季短而温和',
      effect: '寒气重，关节、腰背和心血管要格外保暖',
    },
    terrain: { type: '平原与山地相间', effect: '地势开阔，风大，出门护好头颈' },
    water: {
      quality: '山水与黑土地下水',
      hardness: '中等偏软',
      feature: '水质清冽，铁质略多',
      effect: '煮开再饮，胃寒的人少喝凉水',
    },
    specialty: '大米、玉米、木耳、蓝莓',
  },
  {
    provinces: '北京 天津 河北 山西 内蒙古',
    element: '水',
    direction: '北方',
    climateZone: '暖温带半湿润区',
    reading: '北方水土厚重，养骨力，也容易干燥',
    climate: {
      type: '温带季风气候',
      feature: '四季分明，春季多风，冬季干冷',
      effect: '空气偏干，咽喉与皮肤需要常常补水',
    },
    terrain: { type: '平原与高原', effect: '视野开阔，利于行走，风沙天戴好口罩' },
    water: {
      quality: '地下水与外调河水',
      hardness: '偏硬',
      feature: '钙镁较多，容易结水垢',
      effect: '水烧开后静置再饮，多喝温水',
    },
    specialty: '小麦、小米、红枣、板栗',
  },
  {
    provinces: '陕西 甘肃 青海 宁夏 新疆',
    element: '金',
    direction: '西北方',
    climateZone: '温带干旱半干旱区',
    reading: '西北金燥之地，气清而燥，重在润肺',
    climate: {
      type: '温带大陆性气候',
      feature: '晴天多，昼夜温差大，雨水少',
      effect: '燥气伤肺，鼻咽和皮肤容易发干',
    },
    terrain: { type: '高原与盆地', effect: '海拔偏高，运动量要一点一点加' },
    water: {
      quality: '雪山融水与地下水',
      hardness: '偏硬',
      feature: '矿物质多，口感略重',
      effect: '多喝温水，搭配含水多的瓜果',
    },
    specialty: '牛羊肉、枸杞、葡萄、小麦',
  },
  {
    provinces: '上海 江苏 浙江 安徽 福建 江西 山东 台湾',
    element: '木',
    direction: '东方',
    climateZone: '亚热带湿润区',
    reading: '东方木气生发，水土温润，利于舒展肝气',
    climate: {
      type: '亚热带季风气候',
      feature: '四季分明，梅雨时节潮湿，夏季闷热',
      effect: '湿气容易困脾，雨季身上发沉时清淡几天',
    },
    terrain: { type: '平原与丘陵，河湖密布', effect: '地势低平，潮气重，少久坐一楼潮湿处' },
    water: {
      quality: '江河湖水',
      hardness: '偏软',
      feature: '水质温和，口感清淡',
      effect: '适合泡茶，脾胃虚寒的人喝温热的',
    },
    specialty: '大米、鱼虾、莲藕、青菜',
  },
  {
    provinces: '河南 湖北 湖南',
    element: '土',
    direction: '中部',
    climateZone: '亚热带与暖温带之间',
    reading: '中土厚载，四气交汇，养脾胃最相宜',
    climate: {
      type: '季风气候',
      feature: '夏热冬冷，春秋较短',
      effect: '冷热变化大，换季时衣服慢一步增减',
    },
    terrain: { type: '平原与丘陵', effect: '地势平稳，适合每天长走' },
    water: {
      quality: '江河与地下水',
      hardness: '中等',
      feature: '水量充足，汛期略浑',
      effect: '煮开再饮，汛期留意肠胃',
    },
    specialty: '小麦、大米、莲子、芝麻',
  },
  {
    provinces: '广东 广西 海南 香港 澳门',
    element: '火',
    direction: '南方',
    climateZone: '热带与南亚热带湿润区',
    reading: '南方火旺，阳气外达，重在清心去湿',
    climate: {
      type: '亚热带与热带季风气候',
      feature: '夏长冬暖，雨水多，湿热并行',
      effect: '湿热容易上火，出汗多要及时补水',
    },
    terrain: { type: '丘陵与沿海平原', effect: '海风湿润，晾晒被褥能减轻潮气' },
    water: {
      quality: '江河与水库水',
      hardness: '偏软',
      feature: '水质清软，夏季水温高',
      effect: '少喝冰水，清淡汤水最养人',
    },
    specialty: '海鲜、荔枝、冬瓜、薏米',
  },
  {
    provinces: '重庆 四川 贵州 云南 西藏',
    element: '土',
    direction: '西南方',
    climateZone: '亚热带山地湿润区',
    reading: '西南山水厚润，湿气重，重在健脾',
    climate: {
      type: '亚热带山地气候',
      feature: '云雾多，日照偏少，一山有四季',
      effect: '潮湿少晒，容易困倦，晴天多到户外',
    },
    terrain: { type: '盆地、山地与高原', effect: '坡路多，练腿力，也要护好膝盖' },
    water: {
      quality: '山泉与江河水',
      hardness: '中等',
      feature: '水清，山区石灰质略多',
      effect: '烧开去垢再饮，适合泡淡茶',
    },
    specialty: '大米、菌菇、花椒、竹笋',
  },
];

export const regionOf = (province: string): RegionTexts | undefined =>
  REGIONS.find(({ provinces }) => provinces.split(' ').some((name) => province.startsWith(name)));
