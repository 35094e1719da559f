import type { RichBlock } from '@/chat/conversation/chatMessage';

import {
  groupAdvice,
  pickAdviceCategory,
  pickAdviceIcon,
  plainSummary,
  adviceSummaryOf,
} from './adviceGroups';
import { planTextOf, splitAdviceSection } from './adviceSection';

const TEXT = `总的不错。

## 养生建议（两周）
先做一件。
### 八段锦
每天一遍。本内容为健康参考，仅供了解。慢慢来。
#### 要点
缓。
### 饮食宜忌
忌冷。
### 推荐茶饮
陈皮。

## 何时就医
发热时。本内容为健康参考`;

test('the advice of an answer is read with what surrounds it', () => {
  const advice = splitAdviceSection(TEXT)!;
  expect(advice).toEqual({
    head: '总的不错。',
    heading: '## 养生建议（两周）',
    intro: '先做一件。',
    cards: [
      { title: '八段锦', body: '每天一遍。慢慢来。\n#### 要点\n缓。' },
      { title: '饮食宜忌', body: '忌冷。' },
      { title: '推荐茶饮', body: '陈皮。' },
    ],
    tail: '## 何时就医\n发热时。',
    disclaimer: '本内容为健康参考，仅供了解。',
  });
  expect(planTextOf({ ...advice, cards: advice.cards.slice(1, 2) })).toBe(
    '## 养生建议（两周）\n先做一件。\n### 饮食宜忌\n忌冷。',
  );
});

test.each(['### 养生建议\n### 茶', '## 养生建议\n只有一句', '没有建议'])('%j holds no advice', (text) => {
  expect(splitAdviceSection(text)).toBeUndefined();
});

test('cards and blocks of one kind stand together, the others after them', () => {
  const image: RichBlock = { type: 'image', url: 'a', category: 'diet', anchor: 'FIGURE' };
  const product: RichBlock = { type: 'product', category: 'emotion' };
  const cards = [...splitAdviceSection(TEXT)!.cards, { title: '小贴士', body: '**带**伞 | 换鞋' }];
  const groups = groupAdvice(cards, [image, product]);
  expect(groups.map(({ label, icon, blocks }) => [label, icon, blocks.length])).toEqual([
    ['饮食搭配', 'restaurant-outline', 1],
    ['武术导引', 'body-outline', 0],
    ['小贴士', 'leaf-outline', 0],
  ]);
  expect(groups.map(adviceSummaryOf)).toEqual(['饮食宜忌 | 推荐茶饮', '八段锦', '带伞 换鞋']);
});

test('an answer in traditional characters is folded as well', () => {
  const { cards } = splitAdviceSection('## 養生建議\n### 飲食搭配\n- 喝粥\n### 武術導引\n- 散步')!;
  expect(groupAdvice(cards, []).map((group) => [group.label, adviceSummaryOf(group)])).toEqual([
    ['飲食搭配', '喝粥'],
    ['武術導引', '散步'],
  ]);
});

test('a title is of the first kind that fits', () => {
  expect(pickAdviceCategory('呼吸与饮食')).toBe('breath');
  expect([pickAdviceCategory('食补'), pickAdviceIcon('食补')]).toEqual([undefined, 'restaurant-outline']);
  expect(plainSummary('一二三四', 3)).toBe('一二三…');
});
