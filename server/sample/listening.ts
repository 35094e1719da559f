/*
 * Makes 25 voice readings, one each three days, and three smell readings, then keeps them all in
 * order of time. The inputs are computed from the turn alone, so each run gives the same series,
 * and readVoice and readSmell turn them into readings.
 */
import { daysAgo, type Sample } from '../household/household';
import { readSmell } from '../inquiry/smellReading';
import { readVoice } from '../inquiry/voiceReading';
import { keepReading } from '../inquiry/wenRecords';

const EVERY_DAYS = 3;
const VOICES = 25;

/** Her weeks: busy days hurry the voice, and a cold in the middle of them took it away. */
const MOODS = ['平静', '疲惫', '平静', '思虑', '平静', '急躁', '喜悦', '平静', '焦虑'];
/**
 * Turns, not days: with three days to a turn these lie 42, 39 and 36 days back.
 */
const COLD = [11, 12, 13];

const SMELLS = [
  { days: 52, smellType: '焦', intensity: 0.55, source: '口气', onset: '新发', symptoms: ['口气臭秽'] },
  {
    days: 23,
    smellType: '腐',
    intensity: 0.55,
    source: '口气',
    onset: '间歇',
    symptoms: ['口气酸腐', '二便臭秽'],
  },
  { days: 5, smellType: '香', intensity: 0.3, source: '口气', onset: '间歇', symptoms: [] },
] as const;

/** Two and a half months of listening, and what she smelled on herself. */
const fill: Sample = ({ records, userId }) => {
  const own = records.of(userId);
  const examinations = SMELLS.map(({ days, ...told }) => ({
    at: daysAgo(days, '21:20'),
    reading: readSmell(told),
  }));
  for (let turn = 0; turn < VOICES; turn++) {
    const hasCold = COLD.includes(turn);
    // Loudness swings between -35 and -27 and drops by 9 during the cold, rounded to a tenth. Turn
    // 11 gives -31 - 0.6 - 9 = -40.6, and its peak lies 13 + 3 higher, at -24.6.
    const avgDb = Math.round((-31 + 4 * Math.sin(turn * 1.7) - (hasCold ? 9 : 0)) * 10) / 10;
    const reading = readVoice({
      emotion: hasCold ? '疲惫' : MOODS[turn % MOODS.length],
      speakingRate: hasCold ? 100 : turn % 5 === 4 ? 220 : 165,
      soreThroat: hasCold,
      nasalCongestion: turn === COLD[0],
      coughType: hasCold ? '干咳' : '',
      recording: { durationSec: 15, avgDb, peakDb: Math.round((avgDb + 13 + (turn % 4)) * 10) / 10 },
    });
    const at = daysAgo((VOICES - turn) * EVERY_DAYS, turn % 2 ? '08:05' : '20:40');
    examinations.push({ at, reading });
  }
  // The smells were put in first and fall between the voices, so sorting is needed to keep the
  // readings from oldest to latest.
  for (const { at, reading } of examinations.sort((one, other) => one.at - other.at)) {
    keepReading(own, reading, at);
  }
};

export default fill;
