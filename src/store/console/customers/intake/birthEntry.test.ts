import { NO_BIRTH, readBirth, switchCalendar, type BirthEntry } from './birthEntry';

const solar = (date: string, time = '07:20') => readBirth({ ...NO_BIRTH, date, time })?.date;

test.each([
  ['1988/9/12', '7：05', new Date(1988, 8, 12, 7, 5)],
  [' 1988.09.12 ', ' 7:5 ', new Date(1988, 8, 12, 7, 5)],
  ['1988-09-12', ' ', new Date(1988, 8, 12, 12)],
  ['1990-02-30', '07:20', undefined],
  ['1990-12-01', '24:00', undefined],
  ['0050-01-01', '07:20', undefined],
])('%s at %s', (date, time, moment) => expect(solar(date, time)).toEqual(moment));

test('a day is carried over to the other calendar and back', () => {
  const entry = { ...NO_BIRTH, date: '1963-05-24', time: '还不知道' };
  const lunar = switchCalendar(entry, 'lunar');
  expect(lunar.lunar).toEqual({ year: '1963', month: 4, leap: true, day: 2 });
  expect(switchCalendar({ ...lunar, date: '' }, 'solar')).toEqual({ ...entry, lunar: lunar.lunar });
});

test.each([
  ['a leap month of another year', { year: '1964', month: 4, leap: true, day: 2 }],
  ['the 30th of a short month', { year: '1963', month: 8, leap: false, day: 30 }],
  ['a year beyond the tables', { year: '19', month: 8, leap: false, day: 2 }],
])('%s is no birth', (_, lunar: BirthEntry['lunar']) => {
  expect(readBirth({ ...NO_BIRTH, time: '07:20', calendar: 'lunar', lunar })).toBeNull();
});
