import { INVITE_RELATIONS } from '@/core/profiles/relations';

import { memberValuesOf, readMember, relationChosen } from './memberForm';

test.each([
  [{ relation: '妈妈' }, { chosen: '妈妈', otherRelation: '' }],
  [{ relation: '堂哥' }, { chosen: '其他', otherRelation: '堂哥' }],
  [{ relation: '其他' }, { chosen: '其他', otherRelation: '其他' }],
  [{}, { chosen: '', otherRelation: '', gender: '男', calendar: '公历' }],
])('%j opens as %j', (stored, shown) => expect(memberValuesOf(stored)).toMatchObject(shown));

test('a mother is a woman, without being told', () => {
  const genders = INVITE_RELATIONS.map((relation) => relationChosen(relation).gender ?? '?');
  expect(genders.join('')).toBe('男女男女男女男男女女男女男女?');
});

test.each([
  [{ name: '  ', relation: '妈妈' }, { refusal: '请输入成员姓名' }],
  [{ name: '小满', relation: ' ' }, { refusal: '请选择与本人关系' }],
  [{ name: ' 小满 ', relation: ' 堂妹 ' }, { member: { name: '小满', relation: '堂妹' } }],
])('%j is read as %j', (typed, read) => expect(readMember(memberValuesOf(typed))).toMatchObject(read));
