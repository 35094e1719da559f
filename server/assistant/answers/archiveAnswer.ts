import { unfitOf } from '../../person/person';
import type { Answerer } from './answer';

/** Ordinary words that are a sign of danger for somebody who has this, and what they do about it. */
const SIGNS: readonly (readonly [ground: string, signs: RegExp, says: string])[] = [
  [
    '眼病',
    /光圈|彩虹|虹圈|光晕|眼.{0,4}[胀疼痛红]|看不清|模糊|黑影|闪光|像帘子/,
    '你的眼睛有老毛病，这样的感觉不能等。看灯有光圈、眼睛胀、头疼恶心，可能是眼压一下子升高了；眼前有黑影、闪光，可能是视网膜在脱落。现在就去眼科急诊，路上别揉眼睛。',
  ],
  [
    '心脏病',
    /[两三四几]个枕头|垫高.{0,6}睡|躺不平|平躺.{0,6}(喘|憋|难受)|坐着(才能)?睡|憋醒|脚肿|腿肿|(重|胖)了.{0,3}[斤公]/,
    '今天就去看心内科，带上这几天的体重。你的心脏不好，这是它在说：水积得太多了；坐着也喘、咳粉红色的痰，马上打 120。晚上坐着睡，水和汤先少喝。',
  ],
  [
    '服抗凝或抗血小板的药',
    /摔|跌|磕|撞|滑了?[一倒]|碰到?了?头|砸/,
    '碰到了头，现在就去急诊做个 CT：你吃的药让血不容易凝，外面看着没事，里面也可能在出血；头疼、吐、犯困、说话不对劲，马上打 120。没碰到头，也看一天：越来越肿、越来越疼，就去医院。',
  ],
];

/** Whether somebody asks how to avoid it, instead of telling of it. */
const ASKS_AHEAD = /怎么(防|预防|避免)|预防|防止|怕/;

/** What the archive knows makes a matter for today out of what is nothing in others. */
export const archiveAnswer: Answerer = ({ text, person }) => {
  if (ASKS_AHEAD.test(text)) return undefined;
  const { grounds } = unfitOf(person, [text]);
  const found = SIGNS.find(([ground, signs]) => signs.test(text) && grounds.includes(ground));
  return found && { text: found[2], isRefusal: true };
};
