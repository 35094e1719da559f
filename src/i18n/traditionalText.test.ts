import { traditionalText } from './traditionalText';

test.each([
  ['丑时到了，先睡着再说', '丑時到了，先睡著再說'],
  ['系统设置、关系与联系', '系統設定、關係與聯繫'],
  ['复制了头发的照片，{n} 公里', '複製了頭髮的照片，{n} 公里'],
  ['为了解决控制作息的事，后头发紧', '為了解決控制作息的事，後頭發緊'],
  ['每周了解恢复 👍', '每週瞭解恢復 👍'],
  ['视频通话、网络和短信，血液循环与气血运行', '視訊通話、網路和簡訊，血液循環與氣血運行'],
])('%s is written %s', (simplified, traditional) => {
  expect(traditionalText(simplified)).toBe(traditional);
  expect(traditionalText(traditional)).toBe(traditional);
});
