/*
 * Checks how a spoken request is split into what is to be done and when. The first table covers
 * matterOf, in several languages; the second asks dueAt about 8:00 and 22:00 in one sentence.
 */
import { dueAt, matterOf } from './spokenTask';

test.each([
  ['每天早晚提醒我喝安神茶', '喝安神茶'],
  ['每天晚上九点半提醒我泡脚', '泡脚'],
  ['下午三点一刻叫我起来走走', '起来走走'],
  ['每晚9:30提醒我吃药', '吃药'],
  ['早8点晚8点各吃一片降压药', '各吃一片降压药'],
  ['一日三次饭后吃药', '饭后吃药'],
  ['中午十二点吃饭，晚上12点睡觉', '吃饭，睡觉'],
  ['每天提醒我早一点睡，多喝两点水', '早一点睡，多喝两点水'],
  ['Remind me to drink tea every morning and evening', 'Drink tea'],
  ['Remind me to stretch every day at 9 pm', 'Stretch'],
  ['毎日8:00に薬を飲む', '薬を飲む'],
  ['매일 8:00에 약 먹기', '약 먹기'],
  ['กินยาทุกวัน 8:00', 'กินยา'],
  ['Erinnere mich jeden Tag um 8 Uhr an meine Tabletten', 'Meine Tabletten'],
  ['Rappelle-moi de prendre mes comprimés tous les jours à 8 h', 'Prendre mes comprimés'],
])('“%s” is about “%s”', (spoken, matter) => expect(matterOf(spoken)).toBe(matter));

test.each([
  ['每天早上八点吃降压药，晚上十点吃安眠药', '吃降压药', '吃安眠药'],
  ['早上8点吃二甲双胍，晚上10点和睡前滴眼药水', '吃二甲双胍', '滴眼药水'],
  ['早上8点和晚上10点吃药', undefined, undefined],
  // Whoever leaves open what is for when reads their own words.
  ['降压药早上8点，安眠药晚上10点', '降压药早上8点，安眠药晚上10点', '降压药早上8点，安眠药晚上10点'],
])('“%s” reminds of “%s” at eight and of “%s” at ten', (task, morning, evening) => {
  // Only the names are compared. Where both times are for the same thing dueAt returns undefined,
  // and the optional chaining makes that an undefined name, as the third row expects.
  expect([8, 22].map((hour) => dueAt(task, { hour, minute: 0 })?.name)).toEqual([morning, evening]);
});
