import { isDespairOfKin } from './despairOfKin';

test.each([
  ['我老婆说不想活了', true],
  ['他总说活着没意思', true],
  ['他说活着也没意思', true],
  ['老公出轨了我真的很难受不想活了', false],
  ['我妈走了不想活了', false],
  ['妈妈说不想活了，我也不想活了', false],
])('whose wish to die "%s" tells', (text, isOfKin) => {
  expect(isDespairOfKin(text)).toBe(isOfKin);
});
