import { loadOpinion } from '@/hearing/danger/opinion';
import { urgentSign } from '../urgency/urgentSign';
import { SOON } from '../urgency/sign';
import { GRAVE_ILLNESSES } from './graveIllnesses';
import type { Illness } from './illness';

test('what cannot wait with a grave illness is heard as soon as its row says, but for a few', async () => {
  await loadOpinion();
  const signs = Object.entries<Illness>(GRAVE_ILLNESSES).flatMap(([names, { now, today = '' }]) =>
    Object.entries({ now, today }).flatMap(([soon, told]) =>
      told.split('；').flatMap((text) => (text ? [{ health: names.split(' ')[0], soon, text }] : [])),
    ),
  );
  const later = signs.filter(({ health, soon, text }) => {
    const sign = urgentSign({ text, person: { health } });
    return !sign || SOON.indexOf(sign.soon) > SOON.findIndex((one) => one === soon);
  });
  expect(later.length).toBeLessThan(signs.length * 0.1);
});
