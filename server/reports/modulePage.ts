import { html } from 'hono/html';
import { adviceIn } from '@/analyses/share/moduleShareText';
import type { ArchiveModuleDetail } from '@/analyses/modules/moduleRecords';
import type { Say } from '../core/speaker';

type PageOptions = { say: Say; language: string };

/** One module of somebody's archive, whole, for whom they let see it. */
export function modulePage(detail: ArchiveModuleDetail, { say, language }: PageOptions): string {
  const { title, score, rating, dayDelta, dataRows, constitutionImpact, tcmAnalysis } = detail;
  const advice = adviceIn(detail);
  const lines = tcmAnalysis.lines.map((line) => line.replace(/^·\s*/, '')).filter((line) => line !== advice);
  const section = (name: string, texts: readonly string[]) =>
    texts.length > 0 &&
    html`<section>
      <h2>${say(name)}</h2>
      ${texts.map((text) => html`<p>${text}</p>`)}
    </section>`;
  return String(
    html`<!doctype html>
      <html lang="${language}">
        <head>
          <meta charset="utf-8" />
          <meta name="viewport" content="width=device-width, initial-scale=1" />
          <title>${title}</title>
          <style>
            body {
              max-width: 560px;
              margin: 0 auto;
              padding: 40px 24px;
              color: #2a2145;
              background: #fff;
              font:
                16px/1.8 system-ui,
                'PingFang SC',
                'Noto Sans CJK SC',
                sans-serif;
            }
            h1 {
              margin: 0;
              font-size: 26px;
            }
            h2 {
              margin: 28px 0 6px;
              font-size: 17px;
              color: #5b3fd1;
            }
            p {
              margin: 4px 0;
            }
            .score {
              padding-bottom: 16px;
              border-bottom: 1px solid #d9b56b;
            }
            .score b {
              font-size: 40px;
              color: #5b3fd1;
            }
            dl {
              display: grid;
              grid-template-columns: auto 1fr;
              gap: 6px 20px;
              margin: 0;
            }
            dt {
              color: #6d6388;
            }
            dd {
              margin: 0;
              text-align: end;
            }
            footer {
              margin-top: 32px;
              color: #6d6388;
              font-size: 14px;
            }
          </style>
        </head>
        <body>
          <h1>${title}</h1>
          <p class="score"><b>${score ?? '--'}</b> ${rating} · ${say('较昨日')} ${dayDelta}</p>
          <section>
            <h2>${say('核心数据')}</h2>
            <dl>
              ${dataRows.map(
                ({ label, value }) =>
                  html`<dt>${label}</dt>
                    <dd>${value}</dd>`,
              )}
            </dl>
          </section>
          ${section('体质影响', constitutionImpact.lines)}
          ${section('中医建议', [advice, ...lines].filter(Boolean))}
          ${section('典籍依据', [tcmAnalysis.classics].filter(Boolean))}
          <footer>
            <p>${say('澄岚 · 生命档案')}</p>
            <p>${say('* 本数据仅供参考，不构成医疗诊断 *')}</p>
          </footer>
        </body>
      </html>`,
  );
}
