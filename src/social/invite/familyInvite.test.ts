import { dispatchOf } from '@/scanner/dispatchOf';

import { familyInviteQr } from './familyInvite';

test('the scanner reads in an invitation whose family it is', () => {
  expect(dispatchOf(familyInviteQr('user-1'))).toEqual({ to: 'family', inviterId: 'user-1' });
});
