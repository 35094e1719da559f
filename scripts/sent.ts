// Notes that an order of the shop is on its way, also while the service runs:  npm run sent -- NUMBER
// The log names the numbers. DATA_DIR names the folder that the service uses, where it is not .data.
import { existsSync } from 'node:fs';
import { DatabaseSync } from 'node:sqlite';

import { databaseIn } from '../server/core/database';
import { openRecords } from '../server/core/records';
import { markSent } from '../server/shop/orders';

const file = databaseIn(process.env.DATA_DIR || '.data');
const [orderNo] = process.argv.slice(2);
if (!orderNo || !existsSync(file)) {
  console.error(
    orderNo ? `There are no data in ${file}: DATA_DIR names their folder.` : 'npm run sent -- NUMBER',
  );
  process.exit(2);
}
const db = new DatabaseSync(file, { timeout: 5000 });
try {
  markSent(openRecords(db), orderNo);
  console.log(`${orderNo} is on its way: its buyer sees it, and can no longer cancel it.`);
} catch (error) {
  console.error((error as Error).message);
  process.exitCode = 1;
} finally {
  db.close();
}
