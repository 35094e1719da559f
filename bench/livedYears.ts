import { randomUUID } from 'node:crypto';
import type { DatabaseSync } from 'node:sqlite';

import { addDays } from '@/almanac/calendarDays';

const DAY_MS = 86_400_000;
const DAYS = 3650;

/** How many of each kind somebody has after ten years. */
const LIVED = {
  ...{
    checkups: 3650,
    'wen-diagnoses': 3650,
    'pulse-diagnoses': 7300,
    inquiries: 240,
    'examined-states': 3650,
  },
  ...{ plans: 500, skills: 30, 'skill-runs': 3650, 'skill-memories': 1000, 'custom-tasks': 60 },
  ...{ intakes: 10_950, workouts: 3650, 'body-records': 3650, 'heart-moments': 7300 },
  ...{ 'menstrual-cycles': 130, 'menstrual-records': 3650, visits: 80, 'health-reports': 20 },
  ...{ 'shop-orders': 300, favorites: 500, 'aroma-formulas': 200, 'healing-feedback': 1000 },
  ...{ 'grant-audit': 300, donations: 500, 'readings/bloodPressure': 3000, 'readings/bloodSugar': 1000 },
};

type Row = { id: string; created_at: number; updated_at: number; body: string };

/** "2026-03-09" or "2026年03月09日". */
const DATE = /(20\d\d)([-年])(\d\d)([-月])(\d\d)/g;
const MOMENT = /\b1[678]\d{11}\b/g;

const movedBack = (text: string, days: number) =>
  text
    .replace(DATE, (_, year, afterYear, month, afterMonth, day) => {
      const [y, m, d] = addDays(`${year}-${month}-${day}`, -days).split('-');
      return [y, afterYear, m, afterMonth, d].join('');
    })
    .replace(MOMENT, (time) => String(Number(time) - days * DAY_MS));

/** Repeats somebody's own records of these kinds, each time further back, until they are as many as after ten years. */
export function liveTenYears(db: DatabaseSync, person: string): void {
  const select = db.prepare(
    "SELECT * FROM records WHERE owner = ? AND kind = ? AND id <> '' ORDER BY created_at DESC",
  );
  const put = db.prepare('INSERT OR IGNORE INTO records VALUES (?, ?, ?, ?, ?, ?)');
  db.exec('BEGIN');
  for (const [kind, count] of Object.entries(LIVED)) {
    const own = select.all(person, kind) as Row[];
    const span = Math.max(1, Math.ceil((own.length * DAYS) / count));
    for (let place = own.length; own.length && place < count; place++) {
      const { id, created_at: made, updated_at: changed, body } = own[place % own.length];
      const days = Math.floor(place / own.length) * span;
      const before = movedBack(id, days);
      const [madeAt, changedAt] = [made, changed].map((at) => at - days * DAY_MS - (place % 1000));
      put.run(person, kind, before === id ? randomUUID() : before, madeAt, changedAt, movedBack(body, days));
    }
  }
  db.exec('COMMIT');
}
