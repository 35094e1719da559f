export type ZoneGroup = 'tongue-face' | 'tongue-base' | 'face' | 'hand-palm' | 'hand-back';

/** A reflex zone: its place on the square picture, from 0 to 1, and the words that tie a finding to it. */
export interface FigureZone {
  label: string;
  x: number;
  y: number;
  keys: readonly string[];
}

export const ZONE_TITLE: Readonly<Record<ZoneGroup, string>> = {
  face: '面部反射区标注图',
  'tongue-face': '舌面分区标注图',
  'tongue-base': '舌底分区标注图',
  'hand-palm': '手掌反射区标注图',
  'hand-back': '手背反射区标注图',
};

const zone = (label: string, x: number, y: number, keys: string): FigureZone => ({
  label,
  x,
  y,
  keys: keys.split(' '),
});

/** In the order of the legend; on hands for the left one. */
export const FIGURE_ZONES: Readonly<Record<ZoneGroup, readonly FigureZone[]>> = {
  'tongue-face': [
    zone('舌尖·心肺', 0.5, 0.42, '舌尖 心肺 舌质'),
    zone('舌中·脾胃', 0.5, 0.57, '舌中 脾胃'),
    zone('舌根·肾', 0.5, 0.76, '舌根 肾'),
    zone('舌左缘·肝胆', 0.28, 0.56, '左缘 舌边 肝胆 肝'),
    zone('舌右缘·肝胆', 0.72, 0.56, '右缘 舌边 肝胆 肝'),
    zone('舌苔·苔质', 0.58, 0.64, '苔 厚腻 薄白 苔质'),
    zone('舌缘·齿痕', 0.26, 0.66, '齿痕'),
    zone('舌面·裂纹', 0.44, 0.49, '裂纹'),
  ],
  'tongue-base': [
    zone('舌下络脉·左', 0.38, 0.52, '舌下 络脉 瘀点 迂曲 怒张'),
    zone('舌下络脉·右', 0.62, 0.52, '舌下 络脉 瘀点 迂曲 怒张'),
    zone('金津·左', 0.4, 0.37, '金津'),
    zone('玉液·右', 0.6, 0.37, '玉液'),
    zone('舌系带', 0.5, 0.62, '系带 舌底'),
  ],
  face: [
    zone('额头·心', 0.5, 0.2, '额 心'),
    zone('眉心印堂·肺', 0.5, 0.33, '印堂 眉 肺'),
    zone('眼周·肝', 0.32, 0.38, '眼 目 肝'),
    zone('鼻·脾胃', 0.5, 0.53, '鼻 脾胃'),
    zone('左颧·肝', 0.28, 0.46, '左颧 颊 肝'),
    zone('右颧·肺', 0.72, 0.46, '右颧 颊 肺'),
    zone('口唇·脾', 0.5, 0.65, '唇 口 脾'),
    zone('下巴·肾', 0.5, 0.79, '下巴 下颌 肾'),
  ],
  'hand-palm': [
    zone('指端·头面', 0.47, 0.11, '指 甲 月牙'),
    zone('掌心·脾胃', 0.54, 0.55, '掌心 掌色 掌纹 脾胃'),
    zone('大鱼际·心肺', 0.39, 0.61, '大鱼际 鱼际 掌肉 心肺'),
    zone('小鱼际·肾泌尿', 0.62, 0.66, '小鱼际 肾'),
    zone('腕部·肾生殖', 0.52, 0.82, '腕 肾'),
    zone('生命线·元气', 0.45, 0.5, '生命线 主线 元气'),
    zone('智慧线·心神', 0.53, 0.46, '智慧线 心神'),
    zone('感情线·情志', 0.52, 0.38, '感情线 情志'),
  ],
  'hand-back': [
    zone('指甲·肝血', 0.53, 0.11, '指甲 月牙 甲面 甲'),
    zone('手背·脊柱', 0.5, 0.52, '手背 脊柱 肤色'),
    zone('掌指关节·肩颈', 0.52, 0.38, '关节 肩颈 纵纹'),
    zone('腕背·腰肾', 0.48, 0.8, '腕背 腕 腰 肾'),
  ],
};

export interface ZoneAnnotation {
  zone: FigureZone;
  finding: string;
  /** Nothing is wrong with the zone, as far as it was examined. */
  normal: boolean;
}

const HEALTHY = /未见|正常|薄白|红润|而润|粉润|有神|均匀|清爽|灵便|适中|适度|平直|光滑|平整|弹性|清楚/;
const TROUBLED = /只有|偏|略|暗|浮|胖|痕|裂|斑|粗|胀|腻|少津|(?<!淡)紫/;

/** Whether a finding says that all is well, as "淡红而润" or "色泽均匀，未见异常" do. */
function looksHealthy(finding: string): boolean {
  const seen = finding.replace(/其?余[^，；。]*/g, '').replace(/未见[^，；。]*/g, '未见');
  return HEALTHY.test(seen) && !TROUBLED.test(seen);
}

/** 手足心, 掌心 and 眉心 are places; only the heart itself has a zone of its own. */
const names = (text: string, word: string) =>
  word === '心' ? /(?<![手足脚掌眉中])心/.test(text) : text.includes(word);

/** "左" or "右" where a text speaks of one side alone. */
export function sideOf(text: string): string {
  const [left, right] = [text.includes('左'), text.includes('右')];
  return left === right ? '' : left ? '左' : '右';
}

const isOnOtherSide = (text: string, place: string) =>
  sideOf(text) !== '' && sideOf(place) !== '' && sideOf(text) !== sideOf(place);

/**
 * Each zone of a picture with the first row that names it, trouble before health. What a row suggests may speak of the
 * whole body: only its item and its finding say where something was seen.
 */
export const annotationsOf = (
  group: ZoneGroup,
  rows: readonly { cells: readonly string[] }[],
): ZoneAnnotation[] =>
  FIGURE_ZONES[group].map((one) => {
    const found = rows
      .map(({ cells: [item = '', finding = ''] }) => ({
        finding,
        text: [item, finding].filter(Boolean).join('：'),
      }))
      .filter(({ text }) => one.keys.some((word) => names(text, word)) && !isOnOtherSide(text, one.label));
    const row = found.find(({ finding }) => !looksHealthy(finding)) ?? found[0];
    return {
      zone: one,
      finding: row?.text || '本次未采集',
      normal: !row || looksHealthy(row.finding),
    };
  });
