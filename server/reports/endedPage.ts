import { html } from 'hono/html';

export const endedPage = html`<!doctype html>
  <html lang="zh-CN">
    <head>
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      <title>报告链接已失效</title>
      <style>
        body {
          min-height: 100vh;
          margin: 0;
          display: flex;
          flex-direction: column;
          align-items: center;
          justify-content: center;
          gap: 12px;
          padding: 32px;
          box-sizing: border-box;
          text-align: center;
          color: #f3f0ff;
          font:
            16px/1.8 system-ui,
            'PingFang SC',
            'Noto Sans CJK SC',
            sans-serif;
          background: radial-gradient(640px 420px at 50% 0, #7853fd66, transparent), #120b2b;
        }
        h1 {
          margin: 0;
          font-size: 22px;
          font-weight: 600;
          letter-spacing: 2px;
        }
        p {
          max-width: 20em;
          margin: 0;
          color: #cfc6ee;
        }
        i {
          width: 56px;
          height: 1px;
          background: #d9b56b;
        }
      </style>
    </head>
    <body>
      <h1>报告链接已失效</h1>
      <i></i>
      <p>为了保护你的健康信息，报告只在分享后的几天里可以打开。需要再看时，请分享的人重新生成一次。</p>
    </body>
  </html>`;
