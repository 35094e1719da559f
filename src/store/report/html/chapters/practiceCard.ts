import { acupointImage } from '../../model/evidence';
import type { Wellness6Item, WellnessLayerTitle } from '../../model/reportDoc';
import { clamp } from '../../model/scale';
import { METRIC_NAMES } from '../../wording/practices';
import { CH, darken, lighten } from '../charts/colors';
import { icon, iconBadge, type ReportIconName } from '../charts/icons';
import { markup, type Insert, type Markup } from '../markup';
import { HIDE_MISSING } from '../paginate';
import type { ReportLinks } from '../reportLinks';
import { LAYER_PLAN } from './layerPlan';

/** The load of an item, one to five; empty when it has none. */
export const starsOf = ({ intensity }: Wellness6Item): string =>
  intensity ? '★'.repeat(clamp(Math.round(intensity), 1, 5)) : '';

interface Place {
  layer: WellnessLayerTitle;
  number: number;
  links: ReportLinks;
}

export function practiceCard(item: Wellness6Item, { layer, number, links }: Place): Markup {
  const { color, icon: layerIcon } = LAYER_PLAN[layer];
  const path = item.subType && item.microType ? [layer, item.subType, item.microType] : [layer];
  return markup`
    <div class="w6" style="border-left-color:${color}">
      <div class="w6-top">
        ${iconBadge(layerIcon, color, 24)}
        <div class="w6-tt"><b>（${number}）${item.name}</b><span>${path.join(' › ')}</span></div>
      </div>
      ${chips(item, color)}
      ${
        item.adaptNote &&
        markup`<div class="w6-why">${icon('target', 11, color)}<span><b>为什么给你这条</b>${item.adaptNote}</span></div>`
      }
      ${needs(item)}
      ${
        item.detail.length > 0 &&
        markup`<div class="w6-detail">${item.detail.map(
          ({ label, value }) =>
            markup`<div class="w6-drow"><span class="w6-dk">${label}</span><span>${value}</span></div>`,
        )}</div>`
      }
      ${
        item.steps.length > 0 &&
        markup`
          <div class="w6-steps">
            <span class="w6-dk">${icon('check', 10)} 做法</span>
            ${item.steps.map(
              (step, i) =>
                markup`<div class="w6-step"><i style="color:${color};border-color:${color}">${i + 1}</i><span>${step}</span></div>`,
            )}
          </div>`
      }
      ${item.acupoints && acupointRow(item.acupoints)}
      ${item.video && videoRow(item.video, links)}
      ${
        item.taboo &&
        markup`<div class="w6-taboo">${icon('alert', 11, CH.red)}<span><b>禁忌</b>${item.taboo}</span></div>`
      }
    </div>`;
}

function chips(item: Wellness6Item, color: string): Insert {
  const { practiceTime, durationMin, effectLabel, effectGain, metricKey } = item;
  const stars = starsOf(item);
  const texts = [
    practiceTime && `时段 ${practiceTime}`,
    durationMin && `时长 ${durationMin}′`,
    stars && `负荷 ${stars}`,
    effectLabel && `功效 ${effectLabel}${effectGain ? ` ${effectGain}/5` : ''}`,
    `打卡 ${METRIC_NAMES[metricKey]}`,
  ].filter(Boolean);
  const style = `color:${darken(color, 0.08)};border-color:${lighten(color, 0.6)};background:${lighten(color, 0.93)}`;
  return markup`<div class="w6-chips">${texts.map((text) => markup`<span class="w6-chip" style="${style}">${text}</span>`)}</div>`;
}

function needs({ materials, ratio = '', steps }: Wellness6Item): Insert {
  // Told step by step below.
  const isInSteps = steps.some((step) => step.includes(ratio.split('；')[0]));
  const column = (name: ReportIconName, label: string, text: string) =>
    markup`<div class="w6-col"><span class="w6-dk">${icon(name, 10)} ${label}</span><span>${text}</span></div>`;
  const columns = [
    materials && materials !== '无需' && column('drop', '所需', materials),
    ratio && ratio !== materials && !isInSteps && column('chart', '配比 / 用量', ratio),
  ].filter(Boolean);
  return columns.length > 0 && markup`<div class="w6-cols">${columns}</div>`;
}

/** Served elsewhere: where it cannot be loaded the text stands alone. */
const picture = (className: string, src: string, alt: string) =>
  markup`<img class="${className}" src="${src}" alt="${alt}" onerror="${HIDE_MISSING}">`;

const acupointRow = (points: NonNullable<Wellness6Item['acupoints']>): Markup => markup`
  <div class="acu-c-row">${points.map(
    ({ name, code, method }) => markup`
      <div class="acu-c">
        ${picture('acu-img', acupointImage(code), `${name}定位图`)}
        <div class="acu-n">${name}</div>
        <div class="acu-t">${method}</div>
      </div>`,
  )}</div>`;

const videoRow = (
  { url, poster, title }: NonNullable<Wellness6Item['video']>,
  links: ReportLinks,
): Markup => markup`
  <div class="vid" data-cl-video="${url}" data-cl-poster="${poster}">
    ${picture('vid-p', poster, title)}
    <div class="vid-i">
      <div class="vid-t">示范视频：${title}</div>
      <div class="vid-h">扫码看示范视频</div>
      <div class="vid-u">${url}</div>
    </div>
    <img class="vid-q" src="${links.videoQr(url)}" alt="视频二维码">
  </div>`;
