import { announce } from '../text/announce';

import { layersGone } from './leaving';

/** Says what a form has just kept, with what it means: the sheet that closes takes its fields along. */
export async function sayKept(...lines: (string | false | undefined)[]): Promise<void> {
  await layersGone();
  announce(lines.filter(Boolean).join('\n'));
}
