import type { Conversation } from '../api/conversations';
import { daysAgo, type Sample } from '../sampleHousehold';

const CONVERSATIONS = [
  { title: '妈妈膝盖怕冷，怎样护养', at: daysAgo(9, '20:15') },
  { title: '一禾换季咳嗽吃什么好', at: daysAgo(4, '18:42') },
  { title: '午后犯困的调理办法', at: daysAgo(1, '14:20') },
  { title: '睡前心绪多，怎样安神', at: daysAgo(0, '07:05') },
];

const fill: Sample = ({ records, userId }) => {
  const conversations = records.of(userId).many<Conversation>('conversations');
  for (const { title, at } of CONVERSATIONS) conversations.put({ title }, { at });
};

export default fill;
