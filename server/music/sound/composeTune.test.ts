import { composeTune, randomFrom } from './composeTune';

test('a tune fills its time, stays where its instrument sounds well, and rests on its home note', () => {
  for (let day = 0; day < 60; day += 1) {
    for (const beats of [14, 26, 57, 120]) {
      const isSparse = day % 2 === 0;
      const tune = composeTune({
        home: 2,
        second: 5,
        highest: 6,
        beats,
        isSparse,
        random: randomFrom(`${day}`),
      });
      expect(Math.abs(tune.beats - beats)).toBeLessThanOrEqual(beats / 6);
      expect(tune.notes.at(-1)!.degree).toBe(2);
      const degrees = tune.notes.map(({ degree }) => degree);
      expect([Math.min(...degrees) >= -1, Math.max(...degrees) <= 6]).toEqual([true, true]);
    }
  }
});
