import { MEDICINES, medicinesNamed } from './medicinesNamed';
import { saidOfBoth } from './saidOfMedicine';

test('a name leads to one medicine', () => {
  const names = MEDICINES.flatMap((medicine) => medicine.names);
  expect(names.filter((name, at) => names.indexOf(name) !== at)).toEqual([]);
});

test.each([
  ['可定能停吗', ['瑞舒伐他汀']],
  ['我可定期体检', []],
  ['心里安定下来了', []],
  ['吃着缬沙坦氨氯地平片', ['缬沙坦氨氯地平']],
  ['优甲乐和钙片', ['左甲状腺素', '碳酸钙D3']],
])('short names of boxes stand inside ordinary words, too: %s', (text, expected) => {
  expect(medicinesNamed(text).map(({ names }) => names[0])).toEqual(expected);
});

test.each([
  ['依那普利', '布洛芬', /别自己放在一起/],
  ['布洛芬', '依那普利', /别自己放在一起/],
  ['左甲状腺素', '速力菲', /别同时用/],
  ['氯雷他定', '氨氯地平', undefined],
])('either row warns of the other: %s, %s', (one, other, expected) => {
  const said = saidOfBoth(medicinesNamed(one)[0], medicinesNamed(other)[0]);
  if (expected) expect(said).toMatch(expected);
  else expect(said).toBeUndefined();
});
