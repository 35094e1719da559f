import { screen, userEvent } from '@testing-library/react-native';

import { renderScreen } from 'tests/renderScreen';

import { pairingShareText } from './pairingApi';
import { SocialPairingScreen } from './SocialPairingScreen';

const card = (code: string, name: string) => ({
  code,
  name,
  title: `${name}君子`,
  element: code[0],
  form: code[1],
  yinyang: '',
  oneLiner: '',
  colorHex: '#4E9F6E',
});
const [WOOD, FIRE] = [card('木风', '葛覃'), card('火雷', '赤羽')];
const nobody = { code: '水君', name: '玄渊', reason: '' };
const CATALOG = {
  self: WOOD,
  catalog: [WOOD, FIRE],
  matches: { best: nobody, buddy: nobody, worst: nobody },
};

test('a friend is noted, paired with, and their figure collected once', async () => {
  const relation = '付出之缘';
  const told = { relation, desc: '', advice: [] };
  const result = { score: 78, a: WOOD, b: FIRE, official: false, ...told };
  const replies = { 'GET /life-archive/pairing': CATALOG, 'GET /life-archive/pairing/match': result };
  const { press } = await renderScreen(<SocialPairingScreen />, { replies });
  await press('邀请好友');
  await press('保存档案');
  await press('好的');
  await userEvent.setup().type(await screen.findByPlaceholderText('好友昵称'), '阿澈');
  await press('火雷·赤羽');
  await press('保存档案');
  await screen.findByText('阿澈 · 火雷');
  await press('开始测算');
  await screen.findByText(/已解锁气质形象：木风 · 葛覃、火雷 · 赤羽，/);
  await press('开始测算');
  await screen.findByText(relation);
  expect(screen.queryByText(/已解锁/)).toBeNull();
});

test('what is shared leaves out what is not known', () => {
  expect(pairingShareText(CATALOG).split('\n')).toHaveLength(2);
  const best = { ...nobody, reason: '水生木', target: FIRE };
  expect(pairingShareText({ ...CATALOG, matches: { ...CATALOG.matches, best } }).split('\n')).toEqual([
    '【五行气质社交配对】我的型格：葛覃（木行·风）',
    '天作之合：赤羽（火行·雷）',
    '配对理据：水生木',
    '在澄岚APP查看完整配对推演 →',
  ]);
});
