import { html } from 'hono/html';

export type SpokenLine = { role: 'user' | 'assistant'; text: string; at: string };

type RecordOptions = { lines: readonly SpokenLine[]; durationMs: number; now: Date };

const SPEAKERS = { user: '你', assistant: '魔镜' };

/** What was said, as a page that a phone can show and a printer can print. */
export function recordPage({ lines, durationMs, now }: RecordOptions): string {
  const day = now.toLocaleDateString('zh-CN', { dateStyle: 'long' });
  const minutes = Math.max(1, Math.round(durationMs / 60_000));
  return String(
    html`<!doctype html>
      <html lang="zh-CN">
        <head>
          <meta charset="utf-8" />
          <meta name="viewport" content="width=device-width, initial-scale=1" />
          <title>魔镜实时对话</title>
          <style>
            @page {
              size: A4;
              margin: 18mm;
            }
            body {
              max-width: 640px;
              margin: 0 auto;
              padding: 48px 24px;
              color: #2a2145;
              font:
                16px/1.8 system-ui,
                'PingFang SC',
                'Noto Sans CJK SC',
                sans-serif;
            }
            h1 {
              margin: 0;
              font:
                700 28px/1.4 'Noto Serif SC',
                'Noto Serif CJK SC',
                serif;
              letter-spacing: 2px;
            }
            header p {
              margin: 4px 0 24px;
              padding-bottom: 20px;
              color: #7d7398;
              border-bottom: 1px solid #d9b56b;
            }
            section {
              display: grid;
              grid-template-columns: 56px 1fr;
              margin: 14px 0;
              break-inside: avoid;
            }
            b {
              color: #7853fd;
              font-weight: 600;
            }
            .user b,
            footer {
              color: #7d7398;
            }
            section p {
              margin: 0;
            }
            footer {
              margin-top: 36px;
              font-size: 13px;
            }
            @media print {
              body {
                padding: 0;
              }
            }
          </style>
        </head>
        <body>
          <header>
            <h1>魔镜实时对话</h1>
            <p>${day} · 约 ${minutes} 分钟</p>
          </header>
          ${lines.map(
            ({ role, text }) =>
              html`<section class="${role}">
                <b>${SPEAKERS[role]}</b>
                <p>${text}</p>
              </section>`,
          )}
          <footer>文字由语音识别得到，可能有出入；养生建议不能代替诊疗。</footer>
        </body>
      </html>`,
  );
}
