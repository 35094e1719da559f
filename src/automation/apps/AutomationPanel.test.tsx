import { screen, userEvent } from '@testing-library/react-native';

import { refusal, renderScreen } from '../../../tests/renderScreen';
import type { AutomationGrant } from './appAutomation';
import { AutomationPanel } from './AutomationPanel';

jest.mock('@/core/notices/systemNotices', () => ({}));

const MUSIC = { app_key: 'music', capability_key: 'music.play' };
const SHOP = { app_key: 'ecommerce', capability_key: 'shopping.search' };

test('a switch shows what the service granted, and what has run out is granted anew', async () => {
  const grants: AutomationGrant[] = [
    { id: 1, ...MUSIC, status: 'active', expires_at: '2020-01-01T00:00:00Z' },
  ];
  const app = await renderScreen(<AutomationPanel />, {
    replies: {
      'GET /automation/grants': () => [...grants],
      'GET /automation/audit': [],
      'POST /automation/grants': ({ app_key }: { app_key: string }) => {
        if (app_key !== MUSIC.app_key) return refusal(500, '稍后再来');
        grants.push({ id: 2, ...MUSIC, status: 'active' });
        return grants[1];
      },
    },
  });
  const user = userEvent.setup();
  const press = async (name: string) => user.press(await screen.findByRole('switch', { name }));
  await press('播放音乐');
  expect(await screen.findByRole('switch', { name: '播放音乐', checked: true })).toBeTruthy();
  expect(screen.getByRole('button', { name: '播放音乐' })).toBeEnabled();
  expect(app.asked('POST /automation/grants')).toEqual([
    { ...MUSIC, duration: '30d', confirmHighRisk: true },
  ]);

  await press('搜索商品');
  expect(await screen.findByText('稍后再来')).toBeTruthy();
  expect(screen.getByRole('switch', { name: '搜索商品', checked: false })).toBeTruthy();
  expect(app.asked('POST /automation/grants')).toHaveLength(2);
  expect(app.asked('POST /automation/grants')[1]).toMatchObject(SHOP);
});
