import { answerFor } from '../assistant/answerFor';
import { conversationsOf, messagesOf } from '../core/conversations';
import { daysAgo, type Sample } from '../household/household';

/** What the household has asked, each with a question that came after it. */
const CONVERSATIONS = [
  { questions: ['妈妈膝盖怕冷，怎样护养', '那吃什么好'], at: daysAgo(9, '20:15') },
  { questions: ['一禾换季咳嗽吃什么好', '要看医生吗'], at: daysAgo(4, '18:42') },
  { questions: ['午后犯困的调理办法', '穴位按哪里'], at: daysAgo(1, '14:20') },
  { questions: ['睡前心绪多，怎样安神', '多久能见效'], at: daysAgo(0, '07:05') },
];

const MINUTE_MS = 60_000;

/** Comes after the family and the inquiry, which the answers speak of: samples are filled by their names. */
const fill: Sample = async ({ records, userId }) => {
  const own = records.of(userId);
  for (const { questions, at } of CONVERSATIONS) {
    const { id } = conversationsOf(own).put({ title: questions[0] }, { at });
    const messages = messagesOf(own, id);
    for (const [index, text] of questions.entries()) {
      const now = new Date(at - (questions.length - index) * MINUTE_MS);
      const earlier = questions.slice(0, index).reverse();
      const { text: content, blocks } = await answerFor({ own, records }, { text, earlier, now });
      messages.put({ role: 'user', content: text, msg_type: 'text' }, { at: now.getTime() });
      messages.put({ role: 'assistant', content, blocks, msg_type: 'text' }, { at: now.getTime() + 1 });
    }
  }
};

export default fill;
