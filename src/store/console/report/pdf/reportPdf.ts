import { File, Paths } from 'expo-file-system';
import { printToFileAsync } from 'expo-print';
import { isAvailableAsync, shareAsync } from 'expo-sharing';

import { overApp } from '@/core/screen/layers/overApp';

import { wideAsPaper } from '../paper/handback';
import { pdfFileName } from './pdfFileName';

/** At 72 dots an inch. */
const A4 = { width: 595, height: 842 };

/** Prints a page of ours to a file among the app's documents and gives its address. */
export async function exportReportPdf(html: string, name: string): Promise<string> {
  const { uri } = await printToFileAsync({ html: wideAsPaper(html), ...A4 });
  if (!uri) throw new Error('PDF 生成失败：没有拿到文件路径');
  const file = new File(Paths.document, pdfFileName(name, new Date()));
  await new File(uri).copy(file, { overwrite: true });
  return file.uri;
}

/** Lets the staff keep the file or send it. */
export async function shareReportPdf(uri: string): Promise<void> {
  if (!(await isAvailableAsync())) throw new Error('当前设备没有可用的系统分享');
  const kind = { mimeType: 'application/pdf', UTI: 'com.adobe.pdf' };
  await overApp(() => shareAsync(uri, { ...kind, dialogTitle: '保存或发送康养报告' }));
}
