/**
 * Draws the medical papers of the sample household, a printed report and a prescription as it was photographed:
 * node assets/art/drawSamplePapers.ts
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from 'playwright-core';
import sharp from 'sharp';

const FOLDER = join(import.meta.dirname, '../../server/pictures/papers');

const STYLE = `<style>
  body { margin: 0; font: 15px/1.9 'Noto Serif CJK SC', serif; color: #2b2440; }
  main { padding: 56px 60px; }
  h1 { font-size: 25px; text-align: center; letter-spacing: 4px; margin: 0 0 4px; }
  h2 { font-size: 15px; text-align: center; font-weight: 400; color: #6e6a8a; margin: 0 0 26px; }
  table { width: 100%; border-collapse: collapse; }
  td, th { text-align: left; padding: 7px 8px; border-bottom: 1px solid #d9d4e8; font-weight: 400; }
  th { color: #6e6a8a; }
  footer { margin-top: 34px; text-align: right; color: #6e6a8a; }
</style>`;

const rows = (lines: readonly (readonly string[])[]) =>
  lines.map((cells) => `<tr>${cells.map((cell) => `<td>${cell}</td>`).join('')}</tr>`).join('');

const REPORT = `${STYLE}<main>
  <h1>杭州市中医院</h1><h2>健康体检报告</h2>
  <p>姓名：知夏　性别：女　年龄：35 岁</p>
  <table><tr><th>项目</th><th>结果</th><th>参考范围</th></tr>${rows([
    ['血压', '112/72 mmHg', '90–139 / 60–89'],
    ['空腹血糖', '4.9 mmol/L', '3.9–6.1'],
    ['总胆固醇', '4.6 mmol/L', '< 5.2'],
    ['血红蛋白', '118 g/L', '115–150'],
    ['促甲状腺激素', '2.1 mIU/L', '0.27–4.2'],
    ['25-羟维生素 D', '21 ng/mL', '20–100'],
  ])}</table>
  <p>小结：各项指标在参考范围内，维生素 D 接近下限，建议每日户外活动半小时，三个月后复查。</p>
  <footer>体检中心</footer></main>`;

const PRESCRIPTION = `${STYLE}<main style="width: 560px; background: linear-gradient(105deg, #fffdf6, #f1ebdc)">
  <h1>处方笺</h1><h2>杭州市中医院 · 脾胃科</h2>
  <p>知夏　女　35 岁<br>诊断：脾虚气滞</p>
  <table>${rows([
    ['党参 15g', '炒白术 12g', '茯苓 15g'],
    ['陈皮 6g', '木香 6g', '砂仁 3g（后下）'],
    ['炙甘草 6g', '生姜 3 片', '大枣 3 枚'],
  ])}</table>
  <p>七剂，水煎服，每日一剂，早晚饭后温服。</p>
  <footer>医师：周岚</footer></main>`;

const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
const sheet = await browser.newPage({ viewport: { width: 680, height: 700 } });
await sheet.setContent(REPORT);
await sheet.pdf({ path: join(FOLDER, 'checkup.pdf'), format: 'A5', printBackground: true });
await sheet.setContent(PRESCRIPTION);
const photo = await sheet.locator('main').screenshot();
writeFileSync(join(FOLDER, 'prescription.webp'), await sharp(photo).webp({ quality: 80 }).toBuffer());
await browser.close();
