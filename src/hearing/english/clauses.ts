/** Questions about it and stories. */
const IS_NO_HELP_WANTED =
  /\b(prevent|avoid|risk of|history of|signs of|symptoms of|what (is|are) (an?|the (\w+ )?(signs|symptoms|causes?|difference))\b|what are \w+$|how to do|learn|(first aid|cpr|training) (class|course)|(class|course) (on|in|about)|nightmares?|dream(s|t|ed)?\b|(movies?|films?|novels?|books?|games?|shows?|songs?|series|articles?|documentar\w+) (\w+ ){0,2}(about|on|where|called|with)\b|in (a|an|the|this|that|my) (\w+ )?(movie|film|novel|book|game|show|song|series)\b)/;
const IS_PAST = /\b((years?|months|decades?) ago|last year|used to)\b/;
const IS_NOW = /\b(now|again|today|tonight|suddenly|just|this morning)\b/;
/** Everyday words that hold a sign of danger and mean none. */
const HARMLESS =
  /(dying|died|dead|killed|kill|killing) (of|from|for|with) (laugh\w*|bore\w*|a \w+|embarrass\w*|hunger)|to death|dead tired|dying to|killing it|heart ?broken|not speak for|(scared|bored|worried) to death|(choking|killing|drowning|crushing|murdering) (me|us) with \w+|dressed to kill|(threw|throw) up (my|his|her) hands|\b(no|not|without|never|isn't|doesn't have|don't have|didn't) (any )?(chest pain|pain|fever|bleeding|blood|vomiting|swelling|trouble breathing|seizures?|dizz\w+)/g;

/** Who never pauses is read in pieces. */
const LENGTH = /\S.{0,160}(?!\S)/g;

/** "One" counts too little: one side, one eye. */
const NUMBERS = new Map(
  Object.entries({
    ...{ two: 2, three: 3, four: 4, five: 5, six: 6, seven: 7, eight: 8, nine: 9, ten: 10, eleven: 11 },
    ...{ twelve: 12, fifteen: 15, twenty: 20, thirty: 30, forty: 40, fifty: 50, sixty: 60 },
  }),
);
const NUMBER = new RegExp(`\\b(${[...NUMBERS.keys()].join('|')})\\b`, 'g');

/** What somebody says of here and now, clause by clause. The text is in small letters, without accents. */
export const englishClauses = (text: string): readonly string[] =>
  text
    .replace(/\b(ca|wo|is|are|was|were|do|does|did|has|have|had|could|would|should)nt\b/g, "$1n't")
    .replace(NUMBER, (name) => String(NUMBERS.get(name)))
    .split(/[!?;,\n]+|\.(?!\d)| but /)
    .flatMap((part) => part.match(LENGTH) ?? [])
    .filter(
      (part) => part.trim() && !IS_NO_HELP_WANTED.test(part) && (IS_NOW.test(part) || !IS_PAST.test(part)),
    )
    .map((part) => part.replace(HARMLESS, ' '));
