import { refuse } from './refuse';

/** Each of them takes some time, however short it is. No screen sends a tenth of it. */
const MOST_VALUES = 20_000;

const [QUOTE, BACKSLASH, COMMA, LIST, RECORD] = Buffer.from('"\\,[{');

/** Refuses a JSON text that tells of too many values, before anybody reads it. */
export function weighJson(json: Buffer) {
  let values = 1;
  let isInText = false;
  for (let at = 0; at < json.length; at += 1) {
    const sign = json[at];
    if (sign === BACKSLASH) at += 1;
    else if (sign === QUOTE) isInText = !isInText;
    else if (!isInText && (sign === COMMA || sign === LIST || sign === RECORD)) values += 1;
    if (values > MOST_VALUES) refuse(413, '内容太大，无法上传');
  }
}
