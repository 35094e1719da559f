import { faultOf } from '@/i18n/dictionaries/textFaults';
import { EN_DICT } from '@/i18n/dictionaries/enUS';
import { loadDictionary } from '@/i18n/dictionaries/localeDicts';
import { SUPPORTED_LANGUAGES, WHOLE_LANGUAGES } from '@/i18n/languages';
import { ownRows } from '../testing/ownRows';
import { textsIn } from './ownTexts';

test('no translation of the service loses a value, a line or a blank that its source has', () => {
  const english = ownRows();
  for (const { tag } of SUPPORTED_LANGUAGES) {
    const rows = Object.entries(tag === 'en-US' ? english : textsIn(tag));
    const broken = rows.filter(([source, text]) => faultOf(source, text, tag, english[source]));
    expect({ tag, broken }).toEqual({ tag, broken: [] });
  }
});

test('the times of practices stay readable for reminders in every language', () => {
  for (const { tag } of SUPPORTED_LANGUAGES) {
    const lost = Object.entries(textsIn(tag)).filter(
      ([source, text]) => !text.includes(/\d{1,2}:\d{2}/.exec(source)?.[0] ?? ''),
    );
    expect({ tag, lost }).toEqual({ tag, lost: [] });
  }
});

test('a whole language says everything that the app and the service say', async () => {
  const service = Object.keys(ownRows());
  const lacking = await Promise.all(
    WHOLE_LANGUAGES.map(async (tag) => {
      const [app, own] = [await loadDictionary(tag), textsIn(tag)];
      const texts = [
        ...Object.keys(EN_DICT).filter((text) => !app[text]),
        ...service.filter((text) => !own[text]),
      ];
      const some = texts.slice(0, 3).map((text) => `“${text}”`);
      return texts.length
        ? [`${tag} lacks ${texts.length} texts, as ${some.join(', ')}: npm run texts -- next ${tag}`]
        : [];
    }),
  );
  expect(lacking.flat()).toEqual([]);
});
