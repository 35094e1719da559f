import type { ComponentType } from 'react';

import type { Page, PagesSource } from '@/core/requests/usePages';
import type { IconName } from '@/core/screen/Icon';
import type { Translate } from '@/i18n/tpl';

/** What every diagnosis has, whatever was examined. */
export type DiagnosisRecord = {
  id: string;
  measuredAt: string;
  syndrome: string;
  healthScore: number;
  healthLevel: string;
};

type RowText = {
  badge: string;
  /** Of the badge; the accent unless named. */
  color?: string;
  title: string;
  meta: string;
};

/** What tells the records of one examination from those of another. Its texts are source texts. */
export type RecordsKind<R extends DiagnosisRecord> = {
  title: string;
  icon: IconName;
  source: PagesSource<R, Page<R> & { total: number }>;
  route: '/pulse-diagnosis' | '/wen-diagnosis';
  params?: { type: string };
  none: { title: string; text: string };
  latest: { label: string; of: (record: R, t: Translate) => string };
  rowOf: (record: R, t: Translate) => RowText;
  Detail: ComponentType<{ record: R }>;
};
