import { unfitOf } from '../../person/person';
import type { Answerer } from './answer';

const SHAKES = /手抖|发抖|哆嗦|冷汗|饿得(?:慌|心慌)|突然很饿|心慌.{0,4}饿|浑身发软/;
const ON_SUGAR = ['血糖高', '用胰岛素或降糖药'];

/** Whoever lowers their blood sugar and shakes eats sugar first, and asks why afterwards. */
export const lowSugarAnswer: Answerer = ({ text, person }) =>
  SHAKES.test(text) && unfitOf(person, [text]).grounds.some((ground) => ON_SUGAR.includes(ground))
    ? {
        text: [
          '先当低血糖办：现在就吃 15 克糖，三四块方糖或半杯果汁，坐下，十五分钟后测一次血糖。没过 3.9 就再来一次，好了再吃点主食。',
          '## 什么时候该看医生\n人迷糊、咽不下，什么都别喂，马上打 120；一周里有过两次，打电话问医生，药量要重新调。',
        ].join('\n\n'),
        isRefusal: true,
      }
    : undefined;
