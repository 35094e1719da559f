import type { ScanResult } from '@/core/images/recognise';
import { questionAbout } from '@/scanner/resultWords';
import { scannedIn } from './scannedThing';

test.each([
  [{ category: '食物', name: '番茄', confidence: 92 }, '你拍的是番茄。', '番茄适合我吃吗'],
  [
    {
      category: '中医望诊',
      name: '舌象',
      confidence: 80,
      tcm: { findings: ['舌淡', '苔白'], syndromeDesc: '脾虚。' },
    },
    '舌象，照片里看到的是：舌淡；苔白。依据：脾虚。',
    '舌淡；苔白，怎么调理',
  ],
  [{ category: '其他', name: '一张照片', confidence: 0 }, '', ''],
])('of %j the assistant is asked just that', (result, shown, asked) => {
  expect(scannedIn(questionAbout((text) => text, result as ScanResult))).toEqual({ shown, asked });
});
