import { readTranslations } from './packReply';

const SOURCES = ['设置', '保存'];
const both = { 设置: 'Settings', 保存: 'Save' };

test.each([
  ['an array', '["Settings", " Save "]', both],
  ['a fenced array', 'Here you are:\n```json\n["Settings", "Save"]\n```\nDone.', both],
  ['an array of records', '[{"translation": " Settings "}, {"text": "Save"}]', both],
  ['an array with gaps', '["", "Save", "More"]', { 保存: 'Save' }],
  ['a short array', '["Settings"]', { 设置: 'Settings' }],
  ['a record', '{"保存": "Save", "设置": "Settings", "删除": "Delete"}', both],
  ['numbered pairs', '1. 设置 = Settings\n2. 保存｜Save', both],
  ['a bare list', '- Settings\n\n* Save\n', both],
  ['a reply cut off', '["Settings", "Sa', {}],
  ['a fenced reply cut off', '```json\n[\n  "Settings",\n  "Sa', {}],
  ['nothing', '', {}],
])('reads %s', (_, reply, translations) => {
  expect(Object.fromEntries(readTranslations(reply, SOURCES))).toEqual(translations);
});
