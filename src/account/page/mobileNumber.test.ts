import { mobileNumberIn } from './mobileNumber';

test.each([
  ['139 1234 5678', '13912345678'],
  ['+86 139-1234-5678', '13912345678'],
  ['008613912345678', '13912345678'],
  ['+1 415 555 1234', '+1415555123'],
])('%s is taken as %s', (typed, taken) => expect(mobileNumberIn(typed)).toBe(taken));
