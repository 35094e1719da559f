import type { DatabaseSync } from 'node:sqlite';
import { withoutFact, type HealthFact } from '@/core/profiles/healthFacts';
import { readRecord } from '@/core/profiles/healthHistory';
import { toldBy } from '../archive/told';
import { SERVICE, type RecordStore } from '../core/records';

/** "我有点抑郁" was noted as 点抑郁, and the app's own words on a scanned photo as a medicine. */
const MISHEARD = /^点|扫一扫|识别了/;

/** Takes away, once, what was noted of people's health and is none, and what was kept of it where nobody could see it. */
export function dropMisheard({ db, records }: { db: DatabaseSync; records: RecordStore }): void {
  const dropped = records.of(SERVICE).one<{ at: number }>('misheard-dropped');
  if (dropped.read()) return;
  db.exec("DELETE FROM records WHERE kind = 'told-in-talks'");
  for (const { owner } of db.prepare("SELECT owner FROM records WHERE kind = 'told/past'").all()) {
    const record = toldBy(records.of(String(owner)), 'past');
    const past = readRecord('past', record.read());
    const facts = [
      ...past.medicationList.map(({ name }): HealthFact => ({ part: 'medicine', name })),
      ...past.customDiseases.map(({ name }): HealthFact => ({ part: 'disease', name })),
    ].filter(({ name }) => MISHEARD.test(name));
    if (facts.length) record.write(facts.reduce(withoutFact, past));
  }
  dropped.write({ at: Date.now() });
}
