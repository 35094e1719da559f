import type { UiDictionary } from '../uiDictionary';

export const SETTINGS: UiDictionary = {
  // The legal documents themselves are valid in Chinese.
  澄岚用户协议: 'ChengLan User Agreement',
  澄岚隐私政策: 'ChengLan Privacy Policy',
  澄岚社区规范: 'ChengLan Community Rules',
  '更新日期：2026 年 8 月 18 日': 'Last updated: August 18, 2026',
  本协议最终解释权在法律允许范围内归运营主体所有:
    'To the extent permitted by law, the operator reserves the right of final interpretation',
};
