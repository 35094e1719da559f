import { yinYangOfPillars } from '../../model/metrics';
import type { ReportDoc, ReportYinYang } from '../../model/reportDoc';
import { dayMasterText, NO_CHART, pillarTable, shownChart, yangShare } from '../../wording/innate';
import { body, small, sub } from '../elements';
import { markup, type Insert, type Markup } from '../markup';
import { reportTable } from '../tables';
import { wuyunLiuchiBlock } from '../charts/wuyunLiuchi';

/** The five movements and six qi, as they stood on the day of the report. */
export function astronomyBlock(doc: ReportDoc): Insert {
  const { elements5, sky, meta } = doc;
  const [year, month, day] = meta.date.match(/\d+/g)!.map(Number);
  return wuyunLiuchiBlock({
    bazi: shownChart(doc),
    elements5,
    sky,
    now: new Date(year, month - 1, day),
  });
}

export function innateBlock({ constitutionInsight: { impact }, yinYang }: ReportDoc): Insert {
  const { baziKnown, pillars, bullets, advice } = impact;
  if (!baziKnown) return [body(bullets[0] ?? NO_CHART), advice[0] && body(advice[0]), small(impact.note)];

  const innate = yinYangOfPillars(pillars);
  return [
    reportTable(pillarTable(impact)),
    body(dayMasterText(impact)),
    markup`
      <div class="yy-wrap">
        ${yinYangBar('先天阴阳（四柱八字）', innate, `阳干阳支 ${innate.yang} · 阴干阴支 ${innate.yin}`)}
        ${
          yinYang &&
          yinYang.yang + yinYang.yin > 0 &&
          yinYangBar('当前阴阳（本次探询）', yinYang, yinYang.state && `当前${yinYang.state}`)
        }
      </div>`,
    body(innateBalanceText(innate, yinYang)),
    yinYang?.advice && body([markup`<b>调护要点：</b>`, yinYang.advice]),
    sub('推演'),
    bullets.map((bullet) => markup`<p class="li">${bullet}</p>`),
    advice.map(body),
    small(impact.note),
  ];
}

/** What the chart says about warm and cold; where the present state says the opposite, that one guides the care. */
export function innateBalanceText(
  innate: { yang: number; yin: number },
  current: Pick<ReportYinYang, 'yang' | 'yin'> | null,
): string {
  const yang = yangShare(innate);
  const yin = 100 - yang;
  const lean = current ? Math.sign(current.yang - current.yin) : 0;
  if (yang >= 62) {
    const care = [
      '当前却偏阴，调养以当下状态为准',
      '调养宜敛阳养阴',
      '与当前「偏阳」叠在一起，火上加火，调养以敛阳养阴为先',
    ];
    return `先天阳 ${yang}%、阴 ${yin}%，属偏阳之体：气化偏旺、易从热化；${care[lean + 1]}。`;
  }
  if (yang <= 38) {
    const care = lean > 0 ? '当前却偏阳，调养以当下状态为准' : '调养宜温阳';
    return `先天阴 ${yin}%、阳 ${yang}%，属偏阴之体：阳气偏弱、易从寒化，${care}。`;
  }
  return `先天阴阳大致相当（阳 ${yang}%、阴 ${yin}%），寒热转化多随当下状态与地域而变。`;
}

function yinYangBar(title: string, parts: { yang: number; yin: number }, caption: string): Markup {
  const yang = yangShare(parts);
  const yin = 100 - yang;
  return markup`
    <div class="yy">
      <div class="yy-h"><span>${title}</span><i>${caption}</i></div>
      <div class="yy-bar">
        <b style="width:${yang}%">阳 ${yang}%</b><s style="width:${yin}%">阴 ${yin}%</s>
      </div>
    </div>`;
}
