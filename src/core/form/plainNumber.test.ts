import { plainNumber } from './plainNumber';

test.each([
  ['65,5', '65.5'],
  ['３６。８', '36.8'],
  ['٣٦٫٥', '36.5'],
  ['۱۲۰', '120'],
  ['१०२', '102'],
  ['-1.5 kg', '-1.5 kg'],
])('%s reads %s', (typed, plain) => expect(plainNumber(typed)).toBe(plain));
