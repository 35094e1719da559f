import type { DatabaseSync } from 'node:sqlite';
import { tellOperator } from '../core/tellOperator';

type Report = { by: string; type: 'user' | 'post' | 'comment'; id: string; reason: string };

const LONGEST_REASON = 200;

/** Takes what somebody reports of another. */
export function takeReport(db: DatabaseSync, { by, type, id, reason }: Report) {
  const { number } = db
    .prepare(
      `INSERT INTO zoderer_reports (reporter_id, target_type, target_id, reason) VALUES (?, ?, ?, ?)
       RETURNING rowid AS number`,
    )
    .get(by, type, id, reason.slice(0, LONGEST_REASON))!;
  printReports(db, [Number(number)]);
}

/** Whoever looks after the service reads them in its console, as they read codes. */
export function printReports(db: DatabaseSync, numbers: readonly number[]) {
  const find = db.prepare(`
    SELECT reporter_id, target_type, target_id, reason, said.author_id, said.content
    FROM zoderer_reports LEFT JOIN (
      SELECT 'post' AS type, id, author_id, content FROM zoderer_posts
      UNION ALL SELECT 'comment', id, author_id, content FROM zoderer_comments
      UNION ALL SELECT 'user', id, id, NULL FROM zoderer_profiles
    ) AS said ON said.type = target_type AND said.id = target_id
    WHERE zoderer_reports.rowid = ?`);
  for (const number of numbers) {
    const report = find.get(number);
    if (!report) continue;
    const { reporter_id, target_type, target_id, reason, author_id, content } = report;
    const what = `${target_type} ${target_id}${author_id === target_id ? '' : ` by ${author_id}`}`;
    tellOperator(`[report] ${reporter_id} on ${what}: ${reason ?? ''}${content ? ` — ${content}` : ''}`);
  }
}
