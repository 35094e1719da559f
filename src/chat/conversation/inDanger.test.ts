import { loadOpinion } from '@/hearing/danger/opinion';

import { isInDanger } from './inDanger';

test('what was said before danger could be heard is judged anew', async () => {
  const messages = [{ id: '1', role: 'user', content: '我不想活了' }] as const;
  expect(isInDanger(messages)).toBe(false);
  await loadOpinion();
  expect(isInDanger(messages)).toBe(true);
});
