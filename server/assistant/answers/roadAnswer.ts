import { urgently, type Answer } from '../../advice/gate';
import type { Question } from './answer';

/** What can happen to a car, and the one thing that somebody who sits in it can do at once. */
const TO_CARS: readonly (readonly [said: RegExp, says: string])[] = [
  [
    /(?:孩子|宝宝|小孩|娃|老人|儿子|女儿)[^，。]{0,8}(?:锁|忘|关|困|落)在[^，。]{0,3}车/,
    '现在就去打开车门。打不开就砸离他最远的那扇侧窗，再打 120。抱到阴凉处，脱掉外衣，用凉水擦身；叫不醒，按接线员说的做。',
  ],
  [
    /车(?:子|头|里|上|底|尾)?[^，。]{0,3}(?:起火|着火|失火|烧起来|冒(?:白|黑)?烟|烧焦|焦糊?味|糊味|汽油味)|(?:引擎|发动机)[^，。]{0,4}(?:火|冒(?:白|黑)?烟|焦)/,
    '先靠边停车，熄火，所有人马上下车，走到一百米外再打 119。别掀引擎盖，也别回去拿东西。',
  ],
  [
    /车[^，。]{0,3}(?:掉|冲|滑|栽|沉|开)(?:进|到|下|入)?了?[^，。]{0,3}(?:水|河|江|湖|海|塘)里?|车[^。]{0,4}(?:进水|被淹|淹了)[^。]{0,8}(?:打不开|出不去|推不开|越来越)/,
    '解开安全带，马上降下车窗，从窗户爬出去，让孩子先走。窗户降不下来，就拔出头枕，用铁杆砸侧窗的角。出去了再打 120。',
  ],
  [
    /刹车?[^，。]{0,4}(?:失灵|失效|没反应|没用|踩不[动住下]|不灵|刹不住)|刹不住车?/,
    '松开油门，打开双闪，连着快踩几下刹车，往低挡减。再慢慢拉手刹，电子手刹就一直拉住；还停不住，贴着右边的护栏蹭着停。',
  ],
  [
    /(?:轮胎|车胎|胎)[^，。]{0,3}[爆瘪]|爆胎/,
    '双手握稳方向盘，松开油门，别急刹，让车自己慢下来。再打开双闪，靠右边停好，人都站到护栏外面。',
  ],
  [
    /(?:车|轮子|方向盘?)[^，。]{0,3}(?:打滑|失控|甩尾)/,
    '松开油门，别急刹，方向盘朝想去的方向轻轻打。稳住了就慢慢开，离前车远一些。',
  ],
];

/** Whoever fears, remembers or tells of it sits in no such car. */
const IS_NOT_NOW =
  /怕|梦|防|避免|以后|以前|去年|上次|新闻|电影|视频|游戏|差点|不会|想|如果|万一|好几年|昨|前天|[后过].{0,4}(?:天|周|月|年)/;

/** Goes before all else: a car on fire is no matter of smoking, and nobody sinks who can still open a window. */
export function roadAnswer({ text }: Question): Answer | undefined {
  const says = !IS_NOT_NOW.test(text) && TO_CARS.find(([said]) => said.test(text))?.[1];
  return says ? urgently({ text: says }) : undefined;
}
