/*
 * Stores an officer code with the user among its users, and the matching identity in her own
 * records.
 */
import type { OfficerIdentity } from '@/profile/officer/officerApi';
import { officerCodes } from '../api/officer';
import { daysAgo, type Sample } from '../household/household';

const fill: Sample = ({ records, userId }) => {
  // One of the 50 places is taken by the user herself.
  officerCodes({ records }).put({ places: 50, usedBy: [userId] }, { id: 'LANYUE26' });
  records
    .of(userId)
    .one<OfficerIdentity>('officer')
    .write({
      certNo: 'CL-20260621',
      grantedAt: new Date(daysAgo(30, '10:00')).toISOString(),
      holder: '知夏',
      chenglanId: '20260621',
    });
};

export default fill;
