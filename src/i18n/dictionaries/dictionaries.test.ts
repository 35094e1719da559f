import { LOCALE_DICTS } from './localeDicts';
import { faultOf } from './textFaults';

test('no translation loses a value, a line or a blank that its source has', async () => {
  for (const [tag, load] of Object.entries(LOCALE_DICTS)) {
    const rows = Object.entries(await load());
    const broken = rows.filter(([source, text]) => faultOf(source, text, tag));
    expect({ tag, broken }).toEqual({ tag, broken: [] });
  }
});
