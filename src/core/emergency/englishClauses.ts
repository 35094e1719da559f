/** Questions about it, stories, and what is long over. */
const IS_NO_HELP_WANTED =
  /\b(prevent|avoid|what (is|are)|risk of|history of|(years?|months|decades?) ago|last year|used to|movie|film|dream|nightmare|novel|book|game|signs of|symptoms of|how to do|learn|course|class)/;
/** Everyday words that hold a sign of danger and mean none. */
const HARMLESS =
  /(dying|died|dead|killed|kill|killing) (of|from|for|with) (laugh\w*|bore\w*|a \w+|embarrass\w*|hunger)|to death|dead tired|dying to|killing it|heart ?broken|(scared|bored|worried) to death|dressed to kill|(threw|throw) up (my|his|her) hands|\b(no|not|without|never|isn't|doesn't have|don't have|didn't) (any )?(chest pain|pain|fever|bleeding|blood|vomiting|swelling|trouble breathing|seizures?|dizz\w+)/g;

/** Who never pauses is read in pieces. */
const LENGTH = /\S.{0,160}(?!\S)/g;

/** What somebody says of here and now, clause by clause. The text is in small letters, without accents. */
export const englishClauses = (text: string): readonly string[] =>
  text
    .split(/[!?;,\n]+|\.(?!\d)| but /)
    .flatMap((part) => part.match(LENGTH) ?? [])
    .filter((part) => part.trim() && !IS_NO_HELP_WANTED.test(part))
    .map((part) => part.replace(HARMLESS, ' '));
