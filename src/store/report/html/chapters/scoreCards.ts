import type { ReportMetrics } from '../../model/metrics';
import type { ReportDoc } from '../../model/reportDoc';
import { chartCard, statStrip } from '../charts/cards';
import { CH } from '../charts/colors';
import { cols } from '../charts/plots';
import { radar } from '../charts/radar';
import type { Insert, Markup } from '../markup';
import { besideFigure, inPairs } from './layout';
import { elementShares, talentAxes, talentRows } from './lifeScores';

/** On what the life index rests, at a glance. */
export const scoreCards = (doc: ReportDoc, metrics: ReportMetrics): Insert =>
  inPairs([talentCard(metrics), elementCard(doc, metrics)]);

const talentCard = (metrics: ReportMetrics): Markup =>
  chartCard(
    '三才 · 天时 / 地利 / 人和',
    besideFigure(radar({ axes: talentAxes(metrics), size: 116 }), 116, talentRows(metrics)),
    { icon: 'target' },
  );

const EVEN_SHARE = 20;

/** The strongest and the weakest are called so in the text. */
function balanceOf(share: number, { most, least }: { most: number; least: number }) {
  if (share >= Math.min(most, 35)) return '偏旺';
  return share <= Math.max(least, 8) ? '偏弱' : '平和';
}

function elementCard(doc: ReportDoc, metrics: ReportMetrics): Markup | false {
  if (!doc.bazi || metrics.eTotal === 0) return false;
  const { dominant, weakest } = doc.bazi;
  const shares = elementShares(metrics).map((one) => ({ ...one, share: Math.round(one.share) }));
  const shareOf = (element: string) => shares.find((one) => one.element === element)!.share;
  const named = (k: string, element: string) => {
    const { share, color } = shares.find((one) => one.element === element)!;
    return { k, v: `${element} ${share}%`, color };
  };
  const deviation = shares.reduce((sum, { share }) => sum + Math.abs(share - EVEN_SHARE), 0) / 2;
  return chartCard(
    '八字五行分布',
    [
      cols({
        items: shares.map(({ element, share, color }) => ({
          label: element,
          value: share,
          color,
          note: balanceOf(share, { most: shareOf(dominant), least: shareOf(weakest) }),
        })),
        max: 100,
        height: 84,
        refLine: { value: EVEN_SHARE, label: '均衡线 20%' },
      }),
      statStrip([
        named('最旺', dominant),
        named('最弱', weakest),
        { k: '偏离度', v: `${Math.round(deviation)}%`, color: CH.brand },
        { k: '均衡线', v: `${EVEN_SHARE}%`, color: CH.sub },
      ]),
    ],
    { icon: 'leaf', color: CH.wuxing.木 },
  );
}
