import { findingsFromObservation, matchCommand } from './observing';

test.each([
  ['看看手和舌头', 'hand'],
  ['舌苔怎么样', 'tongue'],
  ['我舌头疼', undefined],
  ['帮我瞧瞧眼睛', 'eye'],
  ['最近气色如何', 'face'],
  ['头发有点毛躁', 'hair'],
  ['拍一下我的全身', 'posture'],
])('"%s" asks for a look at: %s', (text, kind) => {
  expect(matchCommand(text)).toBe(kind);
});

test('an observation gives the colours that it names', () => {
  expect(findingsFromObservation('舌质淡白，苔厚而黄苔满布')).toMatchObject({
    pale: 0.8,
    coatThick: 0.8,
    coatYellow: 0.7,
    red: 0,
  });
});
