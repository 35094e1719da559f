import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderScreen } from 'tests/renderScreen';

import { unlockByCode } from '../avatarUnlocks';
import { loadPersonaConfig } from '../personaSlots';
import { HomePersonaScreen } from './HomePersonaScreen';

const config = (expected: object) =>
  waitFor(async () => expect(await loadPersonaConfig()).toMatchObject(expected));

test('a collected figure stands in both places until each has its own; a locked one says how to win it', async () => {
  await unlockByCode('火君');
  const { press, place } = await renderScreen(<HomePersonaScreen />);
  await screen.findByText('1 / 25');

  await press('真我页形象');
  await fireEvent.press(await screen.findByRole('radio', { name: '火君 · 丹霄' }));
  await config({ home: 'avatar:huoJun', profile: 'avatar:huoJun', archive: 'auto' });

  await press('每个位置各自设置');
  await screen.findByText('首页形象 · 每个位置各自设置');
  await press('真我页形象');
  await fireEvent.press(await screen.findByRole('radio', { name: '灵枢 · 澄岚数字精灵' }));
  await config({ mode: 'split', home: 'avatar:huoJun', profile: 'derudaz' });

  await fireEvent.press(await screen.findByLabelText('待解锁 土君 · 厚载'));
  await press('去气质图鉴看看');
  await waitFor(() => expect(place()).toEqual({ path: '/favorites', params: { tab: 'avatar' } }));
  await config({ profile: 'derudaz' });
});
