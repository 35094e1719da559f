import { inSimplified } from '@/hearing/chinese/inSimplified';
import { isExpecting } from '@/hearing/expecting/isExpecting';
import { isJapanese } from '@/hearing/japanese/isJapanese';
import { remembered } from '@/hearing/remembered';
import { toldAbroad } from '@/hearing/unfit/toldAbroad';
import { clausesOf, type Clause } from './whoIsMeant';
import { withoutFears } from './withoutFears';

/** "我对虾过敏", "奶奶在吃华法林". */
const TELLS =
  /有|得了|得过|过敏|怀孕|怀了|生了|流产|哺乳|喂奶|患|确诊|查出|做了|做过|换了|装了|在?吃着?|在?服|打着?|不吃|停了|不能吃|忌口|吃素/;
const ASKS = /[吗么呢？?]|怎么|什么|哪|多少|[能可想]|推荐|如果|要是|会不会|是不是/;

/** A few megabytes, however long the texts are that somebody sends. */
const REMEMBERED = { mostSigns: 2_000_000 };

const isChinese = (text: string) => /\p{Script=Han}/u.test(text) && !isJapanese(text);

/** What a Chinese text tells of somebody, and of whom, as far as it may hold for long; questions tell nothing. */
export const toldIn = remembered(
  (text): readonly Clause[] =>
    isChinese(text)
      ? clausesOf(inSimplified(text)).filter(
          (clause) => TELLS.test(withoutFears(clause.text)) && !ASKS.test(clause.text),
        )
      : [],
  REMEMBERED,
);

const SENTENCE = /[^.!?。！？؟\n]+[.!?。！？؟\n]*/g;
const ASKS_ABROAD = /[?？؟]|か[。\s]*$/;

/** The same in any other language, where nobody knows of whom it is told. */
export const toldAbroadIn = remembered(
  (text): readonly string[] =>
    (isChinese(text) ? [] : (text.match(SENTENCE) ?? [])).filter(
      (sentence) =>
        !ASKS_ABROAD.test(sentence) &&
        (isExpecting(sentence) || Object.values(toldAbroad(sentence)).some((told) => told.length > 0)),
    ),
  REMEMBERED,
);
