import { emergencyNumbersIn, numbersNamedIn, withNumbersOf } from './emergencyNumbers';

test.each([
  ['Asia/Taipei', '现在就打 120 或 110', '现在就打 119 或 110'],
  ['Asia/Taipei', '先到屋外，再打 119；有人头晕，马上打 120', '先到屋外，再打 119；有人头晕，马上打 119'],
  ['Asia/Hong_Kong', '请现在就拨 12356，没人接，再拨一次 120', '请现在就拨 18111，没人接，再拨一次 999'],
  ['America/New_York', '血压降到 120/80 以下，歇到 120 次再走', '血压降到 120/80 以下，歇到 120 次再走'],
])('in %s: %s', (zone, text, there) => expect(withNumbersOf(emergencyNumbersIn(zone)!, text)).toBe(there));

test.each([
  ['Asia/Shanghai', '现在就打 120。血压 180/110，心跳 119 次；想不开就打 12356', ['120', '12356']],
  ['Europe/Berlin', 'Wählen Sie jetzt 112. Der Blutdruck lag bei 190/112.', ['112']],
  ['Asia/Shanghai', '坐下歇会儿，别自己开车', []],
])('in %s one can call from: %s', (zone, text, numbers) =>
  expect(numbersNamedIn(text, emergencyNumbersIn(zone))).toEqual(numbers),
);
