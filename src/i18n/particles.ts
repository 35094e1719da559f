/** Korean writes both forms of a particle behind a value that is filled in: "{name}을(를)". */
const BOTH_FORMS = /은\(는\)|이\(가\)|을\(를\)|와\(과\)|\(으\)로/g;

const FORMS: Readonly<Record<string, readonly [afterConsonant: string, afterVowel: string]>> = {
  '은(는)': ['은', '는'],
  '이(가)': ['이', '가'],
  '을(를)': ['을', '를'],
  '와(과)': ['과', '와'],
  '(으)로': ['으로', '로'],
};

const PINYIN = /[āáǎàēéěèīíǐìōóǒòūúǔùǖǘǚǜ]\p{L}{0,30}$/u;

/** Whether a text ends in a consonant when it is read, and in which; a foreign word does not tell. */
function endingOf(text: string): 'ㄹ' | 'consonant' | 'vowel' | undefined {
  const last = text.slice(-1);
  if (/[가-힣]/.test(last)) {
    const consonant = (last.charCodeAt(0) - 0xac00) % 28;
    return consonant === 8 ? 'ㄹ' : consonant ? 'consonant' : 'vowel';
  }
  if (/[178]/.test(last)) return 'ㄹ';
  if (/\d/.test(last)) return /[036]/.test(last) ? 'consonant' : 'vowel';
  if (PINYIN.test(text)) return /[ng]/.test(last) ? 'consonant' : 'vowel';
  return undefined;
}

/** Leaves of each pair the form that fits what stands before it; both where that cannot be known. */
export const fitParticles = (text: string): string =>
  text.replace(BOTH_FORMS, (pair: string, at: number) => {
    const ending = endingOf(text.slice(Math.max(0, at - 9), at).replace(/['"]$/, ''));
    if (!ending) return pair;
    const likeVowel = ending === 'vowel' || (ending === 'ㄹ' && pair === '(으)로');
    return FORMS[pair][likeVowel ? 1 : 0];
  });

/** English texts are written for several: "{n} days". */
const SEVERAL =
  /(?<![\d.,:–-])1 (people|(?:day|night|hour|minute|second|year|time|point|task|drop|character|record|reading|cycle|member|device|source|type|finding|item|sample|snapshot|workout|practice|attempt|star|panel)s)\b/g;

/** Says "1 day" where a text has become "1 days". */
export const fitOne = (text: string): string =>
  text.replace(SEVERAL, (_, word: string) => `1 ${word === 'people' ? 'person' : word.slice(0, -1)}`);
