import { conversationsOf, messagesOf } from '../core/conversations';
import { forgottenRecords } from '../core/records';
import { saidElsewhere } from './crossChannel';

test('what was said of a dimension is found by its own words and by those of its conversation', () => {
  const own = forgottenRecords();
  const talk = (title: string, ...said: [role: 'user' | 'assistant', content: string][]) => {
    const { id } = conversationsOf(own).put({ title });
    for (const [role, content] of said) messagesOf(own, id).put({ role, content, msg_type: 'text' });
  };
  talk('睡眠', ['user', '舌头边上有齿痕'], ['user', '昨晚没睡好'], ['assistant', '伸出舌头看看']);
  talk('口苦怎么办', ['user', '三天了']);
  const asked = { key: 'shexiang', isChinese: true, told: String };
  const found = (until: number) => saidElsewhere(own, { ...asked, until }).map(({ title }) => title);
  expect(found(Date.now() + 1000)).toEqual(['三天了', '舌头边上有齿痕']);
  expect(found(Date.now() - 86_400_000)).toEqual([]);
});
