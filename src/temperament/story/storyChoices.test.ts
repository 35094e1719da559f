import { FIRST_CHOICES, storyPartnerOf } from './storyChoices';

const OPTIONS = {
  official: [{ role: 'best', code: '水岳', name: '', element: '水', reason: '', score: 95 }],
};

test.each([
  [{}, { code: '水岳' }],
  [{ kind: 'people' }, { title: '选一位同修' }],
  [{ kind: 'people', profileId: 'p1' }, { profileId: 'p1' }],
  [{ kind: 'birth', birth: '19950107' }, { title: '请填写生辰' }],
  [{ kind: 'birth', birth: '95-1-7' }, { title: '请填写生辰' }],
  [{ kind: 'birth', birth: ' 1995年1月7日 ', name: ' ' }, { birth: '1995年1月7日' }],
] as const)('%j makes the partner, or asks for what is missing: %j', (choices, partner) => {
  expect(storyPartnerOf({ ...FIRST_CHOICES, ...choices }, OPTIONS)).toMatchObject(partner);
});
