import { withoutMarks } from '@/core/navigation/writtenByApp';
import type { Answerer, Scanned } from './answer';

const ASKED_OF: Readonly<Record<string, string>> = {
  食物: '…适合我吃吗',
  中草药: '…适合我吗',
  动物: '家里养…有什么要注意',
};

/** The scanner hands over what it has recognised, line by line: the answer is about that, and not about its last line. */
export function scannedIn(message: string): Scanned | undefined {
  const text = withoutMarks(message);
  if (!text.startsWith('我刚用扫一扫识别了')) return undefined;
  const told = (label: string) => new RegExp(`^${label}：(.+)$`, 'm').exec(text)?.[1] ?? '';
  const [category, name, findings] = ['识别类别', '识别名称', '观察所见'].map(told);
  if (findings) {
    const grounds = told('辨证依据');
    return {
      shown: `${name}，照片里看到的是：${findings}。${grounds && `依据：${grounds}。`}`.replace('。。', '。'),
      asked: `${findings}，怎么调理`,
    };
  }
  if (told('置信度') === '0%') return { shown: '', asked: '' };
  const more = told('识别描述').replace(/。$/, '');
  return {
    shown: category === '二维码' ? `码里写的是：${more}。` : `你拍的是${name}${more && `：${more}`}。`,
    asked: category === '二维码' ? more : (ASKED_OF[category] ?? '…').replace('…', name),
  };
}

const ASK_ON = '想知道它合不合适你、怎么用、要避开什么，说一句，我接着讲。';
const UNSEEN = '照片收好了。本机服务看不见画面，请用一句话告诉我拍的是什么、想问哪一点。';

/** For a thing of which nobody has written. */
export const scannedAnswer: Answerer = ({ scanned }) =>
  scanned && { text: scanned.asked ? ASK_ON : UNSEEN, isForAll: true };
