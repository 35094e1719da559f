import { SHELVES } from '../topics/allTopics';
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
  ['脚气抹特比萘芬', ['外用抗真菌药膏']],
  ['药店叫我吃特比萘芬', ['特比萘芬片']],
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

/** As medicines are named, by how their names end. */
const AS_MEDICINES_END =
  /[\u4e00-\u9fff]{1,4}(?:他汀|沙坦|普利|地平|洛尔|西泮|唑仑|拉唑|替丁|双胍|列净|列汀|沙星|霉素|西林|洛韦|替尼|昔布|洛芬|普坦|奈德|利嗪|硝唑|康唑|沙班|膦酸|嘌醇|雄胺|唑嗪|氮平|硫平|西平)/g;
/** Given in hospitals alone, or spoken of as a kind. */
const WITHOUT_ROW = /链霉素|庆大霉素|更昔洛韦|异丙嗪/;

test('a medicine of which a topic speaks has its row', () => {
  const names = MEDICINES.flatMap((medicine) => medicine.names);
  const told = JSON.stringify(SHELVES.flatMap(({ topics }) => topics)).match(AS_MEDICINES_END) ?? [];
  const unknown = new Set(
    told.filter((one) => !WITHOUT_ROW.test(one) && !names.some((name) => one.includes(name))),
  );
  expect([...unknown]).toEqual([]);
});
