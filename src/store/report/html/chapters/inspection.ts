import { entryIn } from '@/almanac/entryIn';
import type { BodyPart, ReportShot } from '@/store/customers/archive/visit';
import { metricsOf } from '../../model/metrics';
import type { ReportDoc, ReportRow, ReportSource } from '../../model/reportDoc';
import { INSPECTION_TITLES, NOTHING_SEEN, PHOTOS_DELETED } from '../../wording/inspection';
import { chartCard } from '../charts/cards';
import { CH } from '../charts/colors';
import { cols } from '../charts/plots';
import { ring } from '../charts/rings';
import { body, note, small, sub, subRow } from '../elements';
import { markup, type Insert, type Markup } from '../markup';
import type { ReportLinks } from '../reportLinks';
import { zoneFigureHtml } from '../zoneFigures';
import { sideOf } from '../zones';
import { shotRows, shotsIn, shotsOf } from './shots';
import { besideFigure } from './layout';

const SIGN_DIMENSIONS: Record<BodyPart, readonly string[]> = {
  face: ['面色', '唇色', '眼周', '鼻部', '形态', '局部'],
  tongue: ['舌色', '舌形', '舌态', '苔色', '苔质', '舌下络脉'],
  hand: ['手形', '掌色', '掌纹', '掌丘', '指甲', '掌温掌湿'],
};

export function inspection(doc: ReportDoc, links: ReportLinks): Insert {
  const { signs, shots } = doc;
  const face = shotsIn(shots, 'face');
  const tongue = shotsIn(shots, 'tongue');
  const underTongue = tongue.filter(({ slot }) => slot.includes('bottom'));
  const hand = shotsIn(shots, 'hand');
  const palms = hand.filter(({ slot }) => slot.includes('palm'));
  const backs = hand.filter(({ slot }) => slot.includes('back'));
  const leftBacks = backs.filter(({ slot }) => !slot.includes('right'));
  const rightBacks = backs.filter(({ slot }) => slot.includes('right'));

  return [
    body(introduction(doc, links)),
    metricsOf(doc).cover > 0 && overviewCard(doc),
    unread('face', signs.face, shotsOf(face, links)),
    signs.face.length > 0 && [
      subRow(INSPECTION_TITLES.face, signs.faceSource),
      shotsOf(face, links),
      // The zones of what nobody looked at would read as found healthy.
      signs.faceSource === '实测' && zoneFigureHtml(signs.face, { group: 'face', ratio2to3: true }),
      detailTable('face', signs.face, signs.faceSource),
    ],
    unread('tongue', signs.tongue, shotsOf(tongue, links)),
    signs.tongue.length > 0 && [
      subRow(INSPECTION_TITLES.tongue, signs.tongueSource),
      shotsOf(tongue, links),
      signs.tongueSource === '实测' && [
        zoneFigureHtml(signs.tongue, { group: 'tongue-face', ratio2to3: true }),
        underTongue.length > 0 &&
          zoneFigureHtml(shotRows(underTongue), {
            group: 'tongue-base',
            ratio2to3: true,
            note: '舌底看「舌下络脉」：粗胀迂曲、瘀点紫暗属血瘀倾向。',
          }),
      ],
      detailTable('tongue', signs.tongue, signs.tongueSource),
    ],
    unread('hand', signs.hand, shotsOf(hand, links)),
    signs.hand.length > 0 && [
      subRow(INSPECTION_TITLES.hand, signs.handSource),
      shotsOf(hand, links),
      markup`
        <div class="zm-grid">
          ${handFigure('手掌反射区标注图 · 左手', 'hand-palm', palmRows('左', palms, signs.hand))}
          ${handFigure('手掌反射区标注图 · 右手（镜像）', 'hand-palm', palmRows('右', palms, signs.hand), true)}
          ${leftBacks.length > 0 && handFigure('手背反射区标注图 · 左手', 'hand-back', shotRows(leftBacks))}
          ${rightBacks.length > 0 && handFigure('手背反射区标注图 · 右手（镜像）', 'hand-back', shotRows(rightBacks), true)}
        </div>`,
      backs.length > 0 && note('左右手分区对称；手背看指甲（肝血）、脊柱中轴与腕背（腰肾）。'),
      detailTable('hand', signs.hand, signs.handSource),
    ],
  ];
}

/** Photos of a part in which nothing was recognised stand for themselves. */
const unread = (part: BodyPart, rows: readonly ReportRow[], photos: Insert): Insert =>
  rows.length === 0 && photos && [sub(INSPECTION_TITLES[part]), photos, small(`${NOTHING_SEEN}。`)];

function introduction(doc: ReportDoc, links: ReportLinks): string {
  const { faceSource, tongueSource } = doc.signs;
  const derived = [faceSource, tongueSource].includes('推导')
    ? '标「推导」的描述按出生日期推算，不是图像识别。'
    : '';
  const isRead = metricsOf(doc).cover > 0;
  const order = isRead
    ? '按「图像 → 分区标注 → 维度分析」逐部位给出'
    : '画面没有参与判读，结论来自问诊、测量与出生信息';
  if (doc.shots.length > 0 && !doc.shots.some(links.photo)) return PHOTOS_DELETED + derived;
  if (doc.shots.length > 0)
    return `下列为本次实拍影像，${order}。${derived}原图随报告保存到「澄岚 APP · 我的生命档案」后可查看，未保存时随报告链接一并过期。`;
  return isRead ? `本次没有留下影像。${derived}` : '本次没有做面、舌、手的望诊。';
}

/** What the photo of this palm shows; without one what was found of the hands, but for the other side. */
function palmRows(side: '左' | '右', palms: readonly ReportShot[], hands: readonly ReportRow[]): ReportRow[] {
  const own = shotRows(palms.filter(({ slot }) => slot.includes('right') === (side === '右')));
  return own.length > 0
    ? own
    : hands.filter(({ cells }) => [side, ''].includes(sideOf(cells.slice(0, 2).join())));
}

const handFigure = (title: string, group: 'hand-palm' | 'hand-back', rows: ReportRow[], mirror = false) =>
  zoneFigureHtml(rows, { group, title, mirror, size: 116, ratio2to3: true });

function overviewCard(doc: ReportDoc): Markup {
  const { signs } = doc;
  const parts = [
    { label: '面象', rows: signs.face, taken: signs.faceCaptured, color: CH.wuxing.火 },
    { label: '舌象', rows: signs.tongue, taken: signs.tongueCaptured, color: CH.wuxing.土 },
    { label: '手象', rows: signs.hand, taken: signs.handCaptured, color: CH.wuxing.木 },
  ];
  const counts = cols({
    items: parts.map(({ label, rows, taken, color }) => ({
      label,
      value: rows.length,
      color,
      note: taken ? '已采集' : '未采集',
    })),
    max: Math.max(6, ...parts.map(({ rows }) => rows.length)),
    width: 480,
    height: 108,
  });
  return chartCard(
    '望诊采集概览',
    besideFigure(
      ring({ value: metricsOf(doc).cover * 100, size: 86, label: '采集完整度', sub: '三部位均值' }),
      110,
      markup`<div class="ch-side-txt">${counts}</div>`,
    ),
    {
      icon: 'eye',
      color: CH.teal,
      note: '柱高为该部位本次记录的征象条数；完整度按三部位是否采集折算，参与「人」维评分。',
    },
  );
}

/** Other names under which a dimension is told. */
const ALIASES: Readonly<Record<string, string>> = {
  目周: '眼周',
  舌质: '舌色',
  舌体: '舌形',
  舌苔: '苔色、苔质',
  舌下脉络: '舌下络脉',
};

function tells(label: string, dimension: string): boolean {
  const own = label.replace(/[^一-龥]/g, '').replace(/^[左右]手?/, '');
  if (label.includes(dimension) || entryIn(ALIASES, own)?.includes(dimension)) return true;
  return own !== '' && dimension.includes(own);
}

/** The signs in the order of the part's dimensions, then the others, then what was not looked at. */
function detailTable(part: BodyPart, rows: readonly ReportRow[], source: ReportSource): Markup {
  const dimensions = SIGN_DIMENSIONS[part];
  const isDerived = source === '推导';
  const placeOf = ({ cells: [label] }: ReportRow) => {
    const place = dimensions.findIndex((name) => tells(label, name));
    return place < 0 ? dimensions.length : place;
  };
  const missing = dimensions.filter((name) => !rows.some(({ cells: [label] }) => tells(label, name)));
  const head = isDerived && part === 'face' ? ['征象', '提示', '成因'] : ['维度', '所见', '提示 / 参考'];
  return markup`
    <table class="dt">
      <thead><tr>${head.map((text) => markup`<th>${text}</th>`)}</tr></thead>
      <tbody>
        ${[...rows]
          .sort((a, b) => placeOf(a) - placeOf(b))
          .map(
            ({ cells: [name, finding, hint] }) =>
              markup`<tr><td class="dt-k">${name}</td><td>${finding}</td><td>${hint}</td></tr>`,
          )}
        ${
          missing.length > 0 &&
          !isDerived &&
          markup`
            <tr class="dt-miss">
              <td class="dt-k">未采集</td>
              <td class="dt-n" colspan="2">${missing.join('、')}（本次未采集，报告只写采到的维度，不补推）</td>
            </tr>`
        }
      </tbody>
    </table>`;
}
