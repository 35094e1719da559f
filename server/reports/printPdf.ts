import { refuse } from '../core/refuse';

const LIMIT_MS = 30_000;

/** Prints a page with the Chromium of this machine. The page may load pictures of this service and nothing else. */
export async function printPdf(html: string, { origin }: { origin: string }): Promise<Buffer> {
  const browser = await launch();
  try {
    const page = await browser.newPage();
    page.setDefaultTimeout(LIMIT_MS);
    await page.route('**', (route) => {
      const request = route.request();
      const isPicture = request.resourceType() === 'image' && new URL(request.url()).origin === origin;
      return isPicture ? route.continue() : route.abort();
    });
    await page.setContent(html);
    // One that was sent as it was written lays itself out first.
    await page.locator('#doc').waitFor({ state: 'detached' });
    return await page.pdf({ preferCSSPageSize: true, printBackground: true });
  } finally {
    await browser.close();
  }
}

async function launch() {
  try {
    const { chromium } = await import('playwright-core');
    return await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
  } catch (error) {
    console.error(error);
    return refuse(501, '这台机器上没有可用的 Chromium，无法生成 PDF。请安装后重试。');
  }
}
