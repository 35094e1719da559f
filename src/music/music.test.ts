import type { HealingDiagnosis, HealingPick } from './healingRecords';
import { noteIn } from './musicApi';
import { enteringMode, wishFor, type StudioChoices } from './studio/studioChoices';
import { formatMillis } from './trackTitles';

const choices: StudioChoices = {
  mode: 'constitution',
  scene: 'st-dongzhi',
  instrument: 'xiao',
  style: 'zen',
  tuning: 440,
  tune: 'gong',
  durationSec: 30,
};
const pick = { pick: { sceneKey: 'focus', instrument: 'erhu', style: 'zen' } } as HealingPick;
const diagnosis = {
  sceneKey: 'sleep',
  instrument: 'guqin',
  style: 'classic',
  secondary: { element: '金' },
} as HealingDiagnosis;

test('the studio asks for what was judged, else for what suits, else for what was chosen', () => {
  const sound = { durationSec: 30, tuning: 440 };
  expect(wishFor(choices, {})).toBeUndefined();
  expect(wishFor(choices, { pick })).toEqual({ ...sound, scene: 'focus', instrument: 'erhu', style: 'zen' });
  expect(wishFor(choices, { pick, diagnosis })).toEqual({
    ...sound,
    scene: 'sleep',
    instrument: 'guqin',
    style: 'classic',
    secondary: '金',
  });
  expect(wishFor({ ...choices, mode: 'element', tune: '' }, { diagnosis })).toEqual({
    ...sound,
    scene: 'st-dongzhi',
    instrument: 'xiao',
    style: 'zen',
  });
});

test('the music of the season begins with a festival, else with the solar term', () => {
  const [currentFestival, currentSolarTerm] = ['fv-laba', 'st-dahan'];
  expect(enteringMode('solar-term', { currentFestival, currentSolarTerm }).scene).toBe('fv-laba');
  expect(enteringMode('solar-term', { currentFestival: '', currentSolarTerm }).scene).toBe('st-dahan');
  expect(enteringMode('solar-term', undefined).scene).toBe('st-lichun');
  expect(enteringMode('element', undefined)).toEqual({ mode: 'element' });
});

test('a title tells its note, and a time its minutes', () => {
  expect(['安神 · 羽音 · 古筝', '宫商角', 'Sleep · yǔ'].map(noteIn)).toEqual(['羽', '宫', '宫']);
  expect([0, 61_999, 600_000].map(formatMillis)).toEqual(['0:00', '1:01', '10:00']);
});
