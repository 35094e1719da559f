import type { AromaBlend } from '@/aroma/aromaRecords';
import { blendOf, scentGate } from '../aroma/compose';
import { oilNamed } from '../aroma/oils';
import { speakerOf } from '../core/speaker';
import { daysAgo, type Sample } from '../household/household';
import { keepTrack } from '../music/keptTracks';
import { recipeFor } from '../music/recipe';

/** What she listened to, the newest last, and how much good it did. */
const TRACKS = [
  { days: 12, time: '22:10', wish: { scene: 'sleep', instrument: 'guqin', style: 'zen', secondary: '金' } },
  { days: 8, time: '07:20', wish: { scene: 'morning-qigong', instrument: 'dizi', style: 'nature' } },
  { days: 5, time: '12:40', wish: { scene: 'nap', instrument: 'guzheng', style: 'ethereal', seconds: 120 } },
  {
    days: 1,
    time: '21:45',
    wish: { scene: 'rain-sleep', instrument: 'guzheng', style: 'zen', seconds: 120 },
  },
];
const RATINGS = [
  { element: '水', rating: 5 },
  { element: '火', rating: 4 },
] as const;

const FORMULAS = [
  {
    days: 9,
    name: '周日晚的安神香',
    purpose: '睡前安神',
    oils: { lavender: 3, sandalwood: 2, petitgrain: 1 },
  },
  { days: 3, name: '赶图提神', purpose: '伏案提神', oils: { peppermint: 1, grapefruit: 3, pine: 2 } },
];

const fill: Sample = ({ records, userId }) => {
  const own = records.of(userId);
  for (const { days, time, wish } of TRACKS) keepTrack(own, recipeFor(wish), { at: daysAgo(days, time) });
  for (const rating of RATINGS) own.many('healing-feedback').put(rating);

  const gate = scentGate(own, new Date());
  const speaker = speakerOf({ header: () => undefined });
  for (const { days, name, purpose, oils } of FORMULAS) {
    const picks = Object.entries(oils).map(([id, drops]) => ({ oil: oilNamed(id)!, drops }));
    const names = picks.map(({ oil }) => oil.name).join('、');
    const reason = `围绕「${purpose}」，${names}彼此相和，浓度在安全之内。`;
    const blend: AromaBlend = blendOf(picks, { baseOil: 'sweet-almond', purpose, reason, gate, speaker });
    own
      .many('aroma-formulas')
      .put({ name, purposeType: 'scene', purposeLabel: purpose, blend }, { at: daysAgo(days, '20:30') });
  }
};

export default fill;
