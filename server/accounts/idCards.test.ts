import { isIdCard } from './idCards';

test.each([
  ['11010519491231002X', true],
  ['110105194912310021', false],
  ['11010519490231002X', false],
  ['11010520991231002X', false],
  ['1101051949123100', false],
])('the identity number %s can exist: %s', (number, expected) => {
  expect(isIdCard(number, new Date('2026-12-23'))).toBe(expected);
});
