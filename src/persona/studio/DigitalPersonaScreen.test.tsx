import { screen } from '@testing-library/react-native';
import { fetch } from 'expo/fetch';
import { refusal, renderScreen } from 'tests/renderScreen';

import type { PersonaImage, PersonaMe } from '../generation/personaApi';
import { DigitalPersonaScreen } from './DigitalPersonaScreen';

jest.mock('expo/fetch', () => ({ fetch: jest.fn() }));

const ME: PersonaMe = {
  constitution: { code: '土渊', name: '磐石', label: '', yinyang: '', oneLiner: '', color: '#C89B4A' },
  current: null,
  presets: [{ style: 'guofeng', ready: false }],
  styles: [{ id: 'guofeng', label: '国风工笔' }],
  gallery: [],
  needInquiry: false,
};
const IMAGE: PersonaImage = { id: 'f1', url: 'http://127.0.0.1/f1.jpg', source: 'ai', isActive: false };

const streams = (event: object) =>
  jest.mocked(fetch).mockResolvedValueOnce(new Response(`data: ${JSON.stringify(event)}\n\n`) as never);

test('a painting that failed says why, the next one can be worn, and a refusal changes nothing', async () => {
  const { press } = await renderScreen(<DigitalPersonaScreen />, {
    replies: { 'GET /persona/me': Response.json(ME), 'POST /persona/active': refusal(500, '') },
  });
  streams({ type: 'error', message: '画到一半停住了，请再试一次' });
  await press('生成这个画风的形象');
  await screen.findByText('! 画到一半停住了，请再试一次');

  streams({ type: 'result', image: IMAGE });
  await press('生成这个画风的形象');
  await screen.findByText('国风工笔 ✓');
  await press('设为形象');
  await screen.findByText('设置失败');
  await press('好的');
  await screen.findByText('设为形象');
});
