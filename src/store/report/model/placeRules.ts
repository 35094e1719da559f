import { isFit } from '@/hearing/unfit/unfitFor';
import type { GeoClimate } from '@/store/customers/sky/skyService';
import { fittingPart } from './dietFit';
import type { ReportAnalysis } from './reportDoc';

/** What a place does to a state of health, and what helps. */
export interface PlaceEffect {
  factor: string;
  effect: string;
  response: string;
}

interface StateInPlace {
  geo: GeoClimate;
  pattern: string;
  constitution: string;
  /** The spirit score is low enough to speak of. */
  shenLow?: boolean;
  /** Patterns of what the customer cannot eat or should not do. */
  excluded?: readonly string[];
}

interface Words {
  any: string[];
  /** Words that hold one of the others and mean something else. */
  not?: string[];
}

const PLACE = {
  humid: { any: ['湿', '梅雨', '亚热带', '沿海', '海洋', '水偏软'] },
  hot: { any: ['亚热带', '湿热', '高温', '副热带'] },
  dry: { any: ['干燥', '大陆性', '高原', '干旱', '西北'] },
  cold: { any: ['寒', '温带', '东北', '华北', '冬季长'] },
  coastal: {
    any: ['海', '洋', '沿海', '浦东', '宁波', '厦门', '青岛', '大连', '深圳', '广州', '海口', '三亚'],
    not: ['海拔', '青海', '海淀'],
  },
  city: { any: ['上海', '北京', '深圳', '广州', '杭州', '成都', '武汉', '南京', '浦东', '城市'] },
} satisfies Record<string, Words>;

const STATE = {
  damp: { any: ['湿', '脾', '痰', '虚'], not: ['阴虚', '血虚'] },
  heat: { any: ['火', '热', '阴虚', '阳'], not: ['阳虚'] },
  yinWeak: { any: ['阴虚', '虚火', '燥'] },
  yangWeak: { any: ['阳虚', '寒', '虚'], not: ['阴虚', '血虚', '虚火', '虚热'] },
  qiWeak: { any: ['气虚', '血虚'] },
} satisfies Record<string, Words>;

function flagsOf<Flag extends string>(text: string, rules: Record<Flag, Words>): Record<Flag, boolean> {
  const holds = ({ any, not = [] }: Words) => {
    const rest = not.reduce((left, word) => left.replaceAll(word, ' '), text);
    return any.some((word) => rest.includes(word));
  };
  return Object.fromEntries(
    Object.entries<Words>(rules).map(([flag, words]) => [flag, holds(words)]),
  ) as Record<Flag, boolean>;
}

export const isHot = ({ pattern, constitution }: Pick<ReportAnalysis, 'pattern' | 'constitution'>): boolean =>
  flagsOf(pattern.name + constitution.name, STATE).heat;

export function placeEffects({
  geo,
  pattern,
  constitution,
  shenLow = false,
  excluded = [],
}: StateInPlace): PlaceEffect[] {
  const { place, region, climate, waterSoil } = geo;
  const height = Math.round(geo.elevation);
  const where = flagsOf(climate + waterSoil + place + region, PLACE);
  const state = flagsOf(pattern + constitution, STATE);
  // The climate goes by latitude alone: a dry plateau in the south is neither humid nor hot.
  const humid = where.humid && !where.dry;
  const hot = where.hot && !where.dry;
  // 乌海 and 海拉尔 lie high inland.
  const coastal = where.coastal && geo.elevation < 200;

  const effects: (PlaceEffect | false)[] = [
    humid && {
      factor: '湿度偏高',
      effect: state.damp
        ? `你本就有「${pattern || constitution}」的湿滞底子，${place}空气湿度大，外湿引动内湿，最易表现为身重乏力、腹胀、舌苔厚腻、午后困倦。`
        : `${place}湿度大，久居易困脾阳，出现身重、食欲差、大便黏滞。`,
      response: state.yinWeak
        ? '少生冷甜腻；居室除湿，雨后不穿潮衣；傍晚慢走 20 分钟，不出大汗。'
        : '少生冷甜腻；主食加薏米、赤小豆、山药；居室除湿，雨后不穿潮衣；午后快走 20 分钟让湿从汗解。',
    },
    hot &&
      state.heat && {
        factor: '湿热叠加',
        effect: `亚热带夏季湿热交蒸，外热引动内火；你${pattern ? `当前「${pattern}」` : '体质偏热'}，容易出现心烦、口舌生疮、面部泛油、入睡难。`,
        response: '避开正午暴晒与熬夜；可少量饮淡竹叶、莲子心；面部泛油时温水洁面，不用过热的水。',
      },
    coastal && {
      factor: '沿海水产',
      effect: `临海地区水产丰富、多生冷，海鲜性偏寒湿；${state.damp ? '你脾运本就不算强，' : ''}生冷过量最易腹泻、脘腹胀满，也会加重湿滞。`,
      response: '河海鲜一律姜葱蒸煮，不配冰饮；每周不超过 3 次；吃后腹胀可喝陈皮生姜水。',
    },
    where.dry && {
      factor: '气候偏燥',
      effect: `空气干燥，燥邪先伤肺津；${state.yinWeak ? '你本就有阴虚火旺的底子，干咳、咽干、皮肤干痒会更明显。' : '容易出现口干、咽干、皮肤干。'}`,
      response: '室内加湿；银耳、百合、梨、麦冬润养；少辛辣烧烤，洗澡水温不宜过高。',
    },
    where.cold && {
      factor: '寒冷期长',
      effect: `冬季寒冷，寒邪易伤阳气；${state.yangWeak ? '你阳气本就不足，手脚凉、腰膝怕冷会更突出。' : '注意护住腰腹与足部。'}`,
      response: `护腰护足，睡前温水泡脚 15 分钟；${state.heat ? '热汤热饭即可，不必温补' : '饮食加生姜、羊肉（适量）'}；不空腹出门。`,
    },
    geo.elevation > 1500
      ? {
          factor: '海拔偏高',
          effect: `海拔 ${height} m，空气稀薄、气压低，心肺负担加重；${state.qiWeak ? '你气虚底子，登高易心慌、气短。' : '初到或劳累时易气短。'}`,
          response: '循序适应，不剧烈运动；保证睡眠；头痛、气喘加重就往低处走，马上就医。',
        }
      : {
          factor: '海拔与气压',
          effect: `海拔约 ${height} m，气压与含氧量接近平原，心肺负担小${humid ? '；但低海拔＋高湿，湿邪不易散，反而更容易「闷」在体内' : ''}。`,
          response: humid
            ? '借运动与出汗给湿一条出路；室内用除湿机，被褥常晒。'
            : '不必为海拔调整作息，按本报告的方案安排运动即可。',
        },
    where.city && {
      factor: '城市节奏',
      effect: `城市节奏快、信息密度高，思虑多则伤脾${shenLow ? '；你本次神分偏低，正对应「思虑耗神、脾运受制」，二者互相加重' : ''}。`,
      response: '每天留 10 分钟不看屏幕；睡前 1 小时离开工作消息；每周至少一次到绿地散步。',
    },
  ];
  return (
    effects
      .filter((effect) => effect !== false)
      // What comes first is what the rest is about.
      .filter(({ response }) => isFit(response.split(/[，；]/)[0], excluded))
      .map((effect) => ({ ...effect, response: fittingPart(effect.response, excluded) }))
  );
}
