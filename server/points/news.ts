import type { FubaoNewsItem } from '@/points/pointsApi';
import type { Call } from '../core/area';
import { SERVICE, type RecordStore } from '../core/records';

export type PointsNews = Pick<FubaoNewsItem, 'icon' | 'content'>;

const MOST = 10;

export const pointsNews = (records: RecordStore) => records.of(SERVICE).many<PointsNews>('points-news');

export const newsOf = ({ records }: Pick<Call, 'records'>): FubaoNewsItem[] =>
  pointsNews(records)
    .list({ limit: MOST })
    .map(({ id, icon, content, created_at }) => ({ id, icon, content, created_at }));
