import { OWN_WORDS, loadOwnWords } from './ownWords';
import { TERM_ROWS } from './termRows';

test('every language has a word of its own for every term', async () => {
  for (const tag of Object.keys(OWN_WORDS)) {
    const words = await loadOwnWords(tag);
    const lacking = Object.keys(TERM_ROWS).filter((term) => !words[term]);
    expect({ tag, lacking }).toEqual({ tag, lacking: [] });
  }
});
