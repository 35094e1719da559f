import { shortPlaceName } from './shortPlaceName';

test.each([
  ['北京市海淀区', '海淀'],
  ['广东省深圳市南山区粤海街道', '粤海'],
  ['中国 / 浙江省 / 杭州市 / 西湖区', '西湖'],
  ['朝阳区|望京街道', '望京'],
  ['上海市', '上海'],
  ['内蒙古自治区', '内蒙'],
  ['甘孜藏族自治州', '甘孜'],
  ['杭州市', '杭州'],
  ['杭州', '杭'],
  ['苏州工业园区', '工业'],
  ['西乡街道办事处', '西'],
  ['市', '市'],
  ['Mountain View', 'Vi'],
  [' ', ''],
])('%s is called %s', (rawName, name) => {
  expect(shortPlaceName(rawName)).toBe(name);
});
