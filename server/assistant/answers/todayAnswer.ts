import { placeNamed } from '../../regions/placeNamed';
import { SKIES } from '../../regions/skies';
import { weatherAt } from '../../regions/weatherAt';
import { WITHHELD } from '../../person/person';
import type { Answerer, Question } from './answer';

const ASKS_TIME =
  /^(?:(?:现在|今天|今儿)?是?(?:几点|几号|星期几|周几|什么日子|多少号)钟?了?[啊呀吗呢，？?。]*)+$/;
const ASKS_WEATHER =
  /天气(怎么样|咋样|如何|好吗|好不好|冷吗|热吗)|^.{0,4}天气[？?。]*$|带伞|会?下雨吗|外面[冷热]/;

/** The first whose temperature is not reached. */
const CLOTHES: readonly (readonly [below: number, text: string])[] = [
  [6, '厚外套穿上，围巾护住脖子。'],
  [15, '外套别省，里面加件背心，后腰先暖住。'],
  [24, '带件薄外套，早晚用得上。'],
  [32, '穿短袖就好，进空调屋披一件。'],
  [Infinity, '中午躲开太阳，水带在手边。'],
];

/** What a look at the clock or out of the window tells. */
export const todayAnswer: Answerer = (question) => {
  if (ASKS_TIME.test(question.text)) return { text: timeText(question.now) };
  return ASKS_WEATHER.test(question.text) ? { text: weatherText(question) } : undefined;
};

const timeText = (now: Date) =>
  `今天是${now.toLocaleDateString('zh-CN', { month: 'long', day: 'numeric', weekday: 'long' })}，现在 ${now.toTimeString().slice(0, 5)}。`;

function weatherText({ person, now }: Question): string {
  if (person.isWithheld) return WITHHELD;
  const place = placeNamed((person.place ?? '').split(' ').slice(0, 2).join(' '));
  if (!place) return '我还不知道你住在哪里。在个人资料里填上现居地，我就能告诉你外面冷不冷。';
  const { temperature_2m: degrees, weather_code: code } = weatherAt({ ...place, now });
  const clothes = CLOTHES.find(([below]) => degrees < below)![1];
  return `${place.name}现在 ${Math.round(degrees)} 度，${SKIES[code].text}。${code === 61 ? '出门带把伞。' : ''}${clothes}`;
}
