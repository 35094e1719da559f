import type { Area } from '../../core/area';

/** A report of a clinic, sent by it or entered by the user. */
export type HealthCheck = { title: string; summary: string; source: string; details?: string };

export default {
  'GET /': ({ mine }) => ({
    items: mine
      .many<HealthCheck>('health-reports')
      .list()
      .map(({ created_at, updated_at, ...report }) => ({ ...report, createdAt: created_at })),
  }),
} satisfies Area;
