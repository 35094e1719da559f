/** Puts a published page's own addresses in place of the marks that the console leaves for them. */
export const fillMarks = (html: string, url: string) =>
  html
    .replaceAll('@@SHOTS@@/', `${url}/shot/`)
    .replaceAll('@@VIDQR@@', `${url}/qr.png?u=`)
    .replace(
      /<!--CLQR--><div class="qr-hold">[^<]*<\/div>/,
      `<img class="qr-img" src="${url}/qr.png" alt="扫码在线查看报告">`,
    );
