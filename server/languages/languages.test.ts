import { faultOf } from '@/i18n/dictionaries/textFaults';
import { SUPPORTED_LANGUAGES } from '@/i18n/languages';
import { ownRows } from './ownRows';
import { textsIn } from './ownTexts';

test('no translation of the service loses a value, a line or a blank that its source has', () => {
  const english = ownRows();
  for (const { tag } of SUPPORTED_LANGUAGES) {
    const rows = Object.entries(tag === 'en-US' ? english : textsIn(tag));
    const broken = rows.filter(([source, text]) => faultOf(source, text, tag, english[source]));
    expect({ tag, broken }).toEqual({ tag, broken: [] });
  }
});
