import { screen } from '@testing-library/react-native';

import { kv } from '@/core/storage/kv';
import { renderScreen } from '../../../tests/renderScreen';
import { GlossarySheet } from './GlossarySheet';

test('a term of a message opens its explanation, in English without a word of Chinese', async () => {
  await kv.set('@chenglan_user_prefs', JSON.stringify({ language: 'en-US' }));
  const { press } = await renderScreen(<GlossarySheet open text="当归和黄芪" onClose={() => {}} />);
  await press(/当归/);
  await screen.findByText(/^dāng guī \(Angelica Root\) has/);
  expect(screen.queryByText(/补血活血/)).toBeNull();
});
