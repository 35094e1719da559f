import type { RingHistorySample } from '@/native/ring/chipletRing';
import { ringHistory } from '@/native/ring/simulator/ringMonth';
import { familyOf, recordsFor } from '../archive/family';
import type { Profile } from '../archive/profile';
import { addReadings } from '../archive/readings';
import { noteExamination } from '../archive/scores/lifeScores';
import type { OwnRecords } from '../core/records';
import { SAMPLE_USER } from '../sampleUser';
import { bringIn } from '../tables/feedPosts';
import { daysAgo, type Household } from './household';
import { faceOf, PEOPLE } from './people';

const { zhixia, shenChuan, zhiqiu, yihe, yulan, guodong } = PEOPLE;

const RELATIVES = [
  ['老公', shenChuan],
  ['女儿', yihe],
  ['妈妈', yulan],
  ['爸爸', guodong],
] as const;

/** Their accounts and profiles, who is whose family, and what is known of everybody's health. */
export function settleHousehold({ accounts, db, records }: Household) {
  for (const person of [zhixia, shenChuan, zhiqiu]) {
    const { id, phone, name, gender, birthTime, birthPlace, currentPlace } = person;
    // Some of them may live in a data folder from before there was a household.
    if (accounts.byId(id)) continue;
    const email = id === SAMPLE_USER.id ? SAMPLE_USER.email : undefined;
    accounts.create({ id, phone, email, isConfirmed: true });
    records
      .of(id)
      .one<Profile>('profile')
      .write({
        nickname: name,
        real_name: name,
        gender,
        avatar: faceOf(person),
        birth_time: birthTime,
        birth_region: birthPlace,
        current_region: currentPlace,
      });
  }

  const own = records.of(zhixia.id);
  const relatives = familyOf(own).count() ? [] : RELATIVES;
  for (const [relation, member] of relatives) {
    const { name, gender, birthTime, birthPlace, currentPlace, examined } = member;
    const { id } = familyOf(own).put({
      name,
      relation,
      gender,
      birthTime,
      birthPlace,
      currentPlace,
      calendar: '公历',
    });
    noteExamination(recordsFor(own, id), examined, new Date(daysAgo(20, '10:00')));
  }
  familyOf(own).put({ name: zhiqiu.name, relation: '妹妹', userId: zhiqiu.id });
  bringIn(db, zhiqiu.id);
  noteExamination(records.of(zhiqiu.id), zhiqiu.examined, new Date(daysAgo(20, '10:00')));

  // Better by a little from season to season.
  for (const [season, days] of [300, 220, 130, 60].entries()) {
    const { jing, qi, shen } = zhixia.examined;
    const state = { jing: jing + season, qi: qi + season, shen: shen + season * 2 };
    noteExamination(own, state, new Date(daysAgo(days, '20:40')));
  }
  wearRing(own);
}

/** What a ring measures, by the names under which its readings are kept. */
const MEASURED: Record<string, (sample: RingHistorySample) => number | undefined> = {
  heartRate: ({ heartRate }) => heartRate,
  hrv: ({ heartRateVariability }) => heartRateVariability,
  bloodOxygen: ({ bloodOxygen }) => bloodOxygen,
  stress: ({ stressIndex }) => stressIndex,
  temperature: ({ temperature }) => temperature && temperature / 100,
  steps: ({ stepCount }) => stepCount,
};
const QUARTER = 900;

/** The month that the simulated ring remembers, a reading each quarter of an hour. */
function wearRing(own: OwnRecords) {
  const samples = ringHistory().filter(({ time }) => time % QUARTER === 0);
  for (const [metric, valueOf] of Object.entries(MEASURED)) {
    const readings = samples.map((sample) => ({
      at: sample.time * 1000,
      value: valueOf(sample) ?? 0,
      source: 'ring-auto-collect',
    }));
    addReadings(own, metric, readings);
  }
}
