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

test.each([
  ['氨基酸奶粉', '胺基酸奶粉'],
  ['导尿，导出来就好', '導尿，導出來就好'],
  ['真实时间轴', '真實時間軸'],
  ['菠萝蜜和菠萝', '波羅蜜和鳳梨'],
  ['登 录', '登 入'],
  ['脏气、弄脏、不可干', '臟氣、弄髒、不可乾'],
  ['冲洗、太冲与冲动', '沖洗、太沖與衝動'],
  ['戒了烟，开油烟机；两到四周、满一周岁', '戒了菸，開油煙機；兩到四週、滿一周歲'],
  ['风湿科做超声，八厘米以下', '風濕科做超音波，八公分以下'],
])('%s is written %s, too', (simplified, traditional) =>
  expect(traditionalText(simplified)).toBe(traditional),
);
