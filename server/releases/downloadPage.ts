import { html, raw } from 'hono/html';
import type { Edition, Release } from './releases';

const EDITIONS: Record<Edition, { name: string; about: string }> = {
  standard: { name: '手机版', about: '个人与家人的健康档案、AI 探询、修行日历，随身陪伴。' },
  viroza: { name: '智能镜版', about: '门店智能镜专用：望闻问切四诊合参，当场生成报告。' },
  auto: { name: '车载版', about: '行车途中的身心照护，一目了然，安心驾驶。' },
};

type Content = ReturnType<typeof html>;

/** A page of ours outside the app. */
export const ownPage = (title: string, main: Content | Content[]) =>
  html`<!doctype html>
    <html lang="zh-CN">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        <link rel="icon" href="/api/v1/assets/app-logo.png" />
        <style>
          ${raw(STYLE)}
        </style>
      </head>
      <body>
        <header>
          <img src="/api/v1/assets/app-logo.png" alt="" />
          <h1>澄岚</h1>
          <p>见心见世界</p>
        </header>
        <main>${main}</main>
        <footer><a href="/">在浏览器中打开澄岚</a></footer>
      </body>
    </html>`;

export const downloadPage = (title: string, releases: Release[]) => ownPage(title, releases.map(releaseCard));

/** Where the link in an invitation leads: the registration knows the code from here. */
export const blessingPage = (code: string) =>
  ownPage(
    '一起澄岚',
    html`<section>
      <h2>朋友邀请你一起澄岚</h2>
      <p>注册时填写祝福语邀请码，你和朋友各得福气。</p>
      <strong>${code}</strong>
      <a class="button" href="/register?inviteCode=${encodeURIComponent(code)}">接受邀请，去注册</a>
      <a class="button soon" href="/download.html">下载手机版</a>
    </section>`,
  );

const releaseCard = ({ edition, versionName, package: built }: Release) => html`
  <section>
    <h2>${EDITIONS[edition].name}</h2>
    <p>${EDITIONS[edition].about}</p>
    <small
      >v${versionName}${built ? ` · ${megabytes(built.sizeBytes)} · ${built.publishedAt.slice(0, 10)}` : ''}</small
    >
    ${
      built
        ? html`<a class="button" href="/packages/${edition}.apk" download>下载安装包</a>`
        : html`<span class="button soon">暂未提供安装包</span>`
    }
  </section>
`;

const megabytes = (bytes: number) => `${(bytes / 1024 / 1024).toFixed(1)} MB`;

const STYLE = `
  * { box-sizing: border-box; margin: 0; }
  body {
    min-height: 100vh; display: flex; flex-direction: column; align-items: center; justify-content: center;
    gap: 40px; padding: 56px 20px; color: #f3f0ff; font: max(16px, 2vmin)/1.7 system-ui, 'PingFang SC', 'Noto Sans CJK SC', sans-serif;
    background:
      radial-gradient(720px 480px at 50% 0, #7853fd66, transparent),
      radial-gradient(560px 420px at 90% 100%, #d9b56b26, transparent), #120b2b;
  }
  header { text-align: center; }
  header img { width: 6em; height: 6em; border-radius: 50%; box-shadow: 0 16px 48px #7853fd8c; }
  h1 { margin-top: 20px; font-size: 2.1em; font-weight: 600; letter-spacing: 10px; text-indent: 10px; }
  header p { color: #d9c48f; letter-spacing: 4px; text-indent: 4px; }
  main { display: flex; flex-wrap: wrap; justify-content: center; gap: 20px; width: 100%; max-width: 1040px; }
  section {
    flex: 1 1 280px; max-width: 380px; display: flex; flex-direction: column; gap: 8px; padding: 28px;
    border: 1px solid #d9b56b4d; border-radius: 24px; background: #ffffff0a;
  }
  h2 { font-size: 1.25em; font-weight: 600; }
  section p { flex: 1; color: #cfc6ee; }
  small { font-size: 0.85em; color: #a79cc9; }
  strong { font-size: 1.7em; letter-spacing: 4px; color: #f3dfae; }
  form, label { display: flex; flex-direction: column; gap: 8px; }
  form { gap: 14px; margin-top: 8px; }
  input {
    padding: 11px 16px; border: 1px solid #d9b56b4d; border-radius: 16px; color: inherit; font: inherit;
    background: #ffffff12;
  }
  .button {
    margin-top: 12px; padding: 12px; border: 0; font: inherit; border-radius: 24px; text-align: center; text-decoration: none;
    color: #fff; background: linear-gradient(90deg, #7853fd, #9a7bff);
  }
  .soon { color: #a79cc9; background: #ffffff12; }
  footer a { color: #d9c48f; text-underline-offset: 6px; }
`;
