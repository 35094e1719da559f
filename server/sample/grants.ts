/*
 * Gives four grants through giveGrant: one to a trainer that is ended at once, one to a doctor,
 * and a pair between the user and her husband. It then adds a week of blood oxygen to the
 * husband's records.
 */
import { addReadings } from '../archive/readings';
import { endGrant, endOfGrant, giveGrant } from '../authorization/grants';
import { daysAgo, type Sample } from '../household/household';
import { PEOPLE } from '../household/people';

/** She and her husband look after one another; her doctor sees her records for a month. */
const fill: Sample = ({ records, userId }) => {
  const { zhixia, shenChuan } = PEOPLE;
  const gym = giveGrant(records, userId, {
    grantee_type: 'professional',
    grantee_name: '陈教练',
    grantee_org: '滨江运动中心',
    scopes: ['tizheng'],
    duration: '30d',
    expiresAt: endOfGrant('30d'),
    source: 'manual',
  });
  // Ending needs the id that giveGrant returned; it leaves an example of a grant that is over.
  endGrant(records.of(userId), gym.id);
  giveGrant(records, userId, {
    grantee_type: 'clinician',
    grantee_name: '周医生',
    grantee_org: '滨江区社区卫生服务中心',
    relation: '主治医生',
    scopes: ['wangzhen', 'tizheng', 'wen'],
    duration: '30d',
    expiresAt: endOfGrant('30d'),
    source: 'manual',
  });
  const family = {
    grantee_type: 'family',
    scopes: ['tizheng', 'alert'],
    duration: 'long',
    expiresAt: endOfGrant('long'),
    source: 'qr',
  } as const;
  // The two grants mirror each other: the owner of the records in one is the reader in the other.
  giveGrant(records, userId, {
    ...family,
    grantee_name: shenChuan.name,
    relation: '老公',
    reader: shenChuan.id,
  });
  giveGrant(records, shenChuan.id, {
    ...family,
    grantee_name: zhixia.name,
    relation: '老婆',
    reader: userId,
  });
  for (const days of [0, 1, 2, 3, 4, 5, 6]) {
    // Even days get 97 and odd days 98, so the line is not flat.
    const reading = { at: daysAgo(days, '07:10'), value: 97 + (days % 2), source: 'manual' };
    addReadings(records.of(shenChuan.id), 'bloodOxygen', [reading]);
  }
};

export default fill;
