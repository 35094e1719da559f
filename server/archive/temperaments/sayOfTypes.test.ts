import { CONSTITUTIONS_25 } from '@/almanac/constitutions25';
import { loadLanguage } from '@/i18n/dictionaries/localeDicts';
import { comparePair } from '../../reckoning/comparePair';
import { personaOf } from '../../reckoning/persona';
import { sayOfTypes } from './sayOfTypes';

const inEnglish = sayOfTypes({ header: () => 'en-US' });
/** What is the same for everybody, and what the app knows by its name. */
const NAMES =
  /^(code|key|name|title|fullName|element|form|yinyang|deruDazName|stateWord|verse|verseSource|label|relation|verdict)$/;

test('whoever reads English is told of every type, alone and beside another, without Chinese sentences', async () => {
  await loadLanguage('en-US');
  const left: string[] = [];
  const look = (value: unknown, name = '') => {
    if (NAMES.test(name)) return;
    if (typeof value === 'object' && value) Object.entries(value).forEach(([key, one]) => look(one, key));
    else if (/\p{Script=Han}{3}/u.test(String(value))) left.push(String(value));
  };
  for (const type of CONSTITUTIONS_25) {
    look(personaOf(type, inEnglish));
    for (const other of CONSTITUTIONS_25) look(comparePair(type, other, inEnglish));
  }
  expect(left).toEqual([]);
});
