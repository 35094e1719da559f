/*
 * Counts how many different visitors shared an item, and lets those who send a session earn points
 * for it.
 */
import { textOf } from '@/core/requests/replyFields';
import type { Area } from '../core/area';
import { SERVICE } from '../core/records';
import { refuse } from '../core/refuse';
import { earn, timesLeft } from '../points/pointsBook';

const FEATURES = ['aroma', 'healing-music'];
const LONGEST_ID = 120;

export default {
  'POST /'({ body, records, visitor, mine, header }) {
    const feature = textOf(body.feature);
    if (!FEATURES.includes(feature)) refuse(400, '不支持的分享');
    const itemId = textOf(body.itemId).slice(0, LONGEST_ID);
    const item = `${feature}/${itemId}`;
    // People are counted, not shares.
    const own = visitor.many<object>('shared-items');
    const sharers = records.of(SERVICE).one<{ total: number }>(`sharers/${item}`);
    // The search has to come before the put below, or a first share would look like a repeated
    // one. At a total of 4, a new sharer makes it 5 and a returning one leaves it at 4.
    const total = (sharers.read()?.total ?? 0) + (own.find(item) ? 0 : 1);
    own.put({}, { id: item });
    sharers.write({ total });
    if (!header('x-session')) return { itemTotal: total };
    const awarded = earn(mine, 'share');
    return { itemTotal: total, zeri: { awarded, remaining: timesLeft(mine, 'share') } };
  },
} satisfies Area;
