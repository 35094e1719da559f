import { metricsOf } from '../model/metrics';
import type { ReportDoc } from '../model/reportDoc';
import { BRAND_NAME, BRAND_SLOGAN } from './brand';
import { BRAND_LOGO_URI } from './brandLogo';
import { pressingRows } from './chapters/pressing';
import { coverArt } from './coverArt';
import { markup, type Markup } from './markup';

/** The first sheet, filled to its edges; what the visit does not know has no row. */
export function coverHtml(doc: ReportDoc): Markup {
  const { name, gender, spokenAge, date, no } = doc.meta;
  const rows = [
    { label: '姓　　名', value: name },
    { label: '性　　别', value: gender.trim() },
    { label: '年　　龄', value: spokenAge ? `${spokenAge.count} ${spokenAge.unit}` : '' },
    { label: '报告日期', value: date },
    { label: '报告编号', value: no },
    { label: '辨识方式', value: methodOf(doc) },
  ].filter(({ value }) => value);
  return markup`
    <section class="page cover-page">
      <div class="cover-bleed">
        ${coverArt()}
        <div class="cv-inner">
          <div class="cv-top"><img class="cv-logo" src="${BRAND_LOGO_URI}" alt="${BRAND_NAME}"></div>
          <div class="cv-head">
            <div class="cv-kicker">中医生命状态辨识 · 个体化调养方案</div>
            <h1 class="cv-title">康养报告</h1>
            <div class="cv-rule"><i></i><b></b><i></i></div>
            <div class="cv-en">CONSTITUTION &amp; WELLNESS REPORT</div>
          </div>
          <div class="cv-mid"></div>
          ${doc.pressing.length > 0 && markup`<div class="pressing cv-pressing">${pressingRows(doc)}</div>`}
          <div class="cv-card">${rows.map(
            ({ label, value }) => markup`<div class="cv-row"><span>${label}</span><b>${value}</b></div>`,
          )}</div>
          <div class="cv-seal"><span>${[...BRAND_NAME].map((char) => markup`<b>${char}</b>`)}</span></div>
          <div class="cv-foot">
            <p class="cv-disc">
              本报告依据四诊信息与体质辨识编制，用于健康状态与调养方向参考，不作为医疗诊断依据。
            </p>
            <div class="cv-brand">${BRAND_NAME} · ${BRAND_SLOGAN}</div>
          </div>
        </div>
      </div>
    </section>`;
}

/** Photos in which nothing was recognised are no examination. */
function methodOf(doc: ReportDoc): string {
  const isSeen = metricsOf(doc).cover > 0;
  const methods = [
    doc.vital && (isSeen ? '四诊合参' : '问诊辨证'),
    isSeen && doc.shots.length > 0 && '望诊实拍',
  ];
  return methods.filter(Boolean).join(' · ') || '档案资料';
}
