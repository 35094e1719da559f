import type { ChatMessage } from './chatMessage';
import { mergeStored } from './mergeStored';

/** Ids of the server, as long as it makes them. */
const u = (digit: number) => String(digit).repeat(36);

const said = (id: string, content: string, more: Partial<ChatMessage> = {}): ChatMessage => ({
  id,
  role: 'user',
  content,
  ...more,
});
const answer = (id: string, content: string, more: Partial<ChatMessage> = {}) =>
  said(id, content, { role: 'assistant', ...more });

const run = (title: string) => ({ stages: [], logs: [], percent: 100, plan: { title } });

type Case = {
  when: string;
  list: ChatMessage[];
  stored: ChatMessage[];
  isOpening?: boolean;
  shown: string[];
};

test.each<Case>([
  {
    when: 'history arrives after a question was asked',
    isOpening: true,
    // The same words were said before: they are not the new ones.
    list: [said('user-1', '怎样安神'), answer('assistant-1', '')],
    stored: [said(u(1), '怎样安神'), answer(u(2), '早睡')],
    shown: ['怎样安神', '早睡', '怎样安神', ''],
  },
  {
    when: 'the server knows what the screen said, and more from elsewhere',
    list: [said('user-1', '一', { serverId: u(1) }), answer('assistant-1', '好', { serverId: u(2) })],
    stored: [said(u(1), '一'), answer(u(2), '好'), said(u(3), '来自另一台')],
    shown: ['一', '好', '来自另一台'],
  },
  {
    when: 'an answer was stopped before the server had named it',
    list: [said('user-1', '一', { serverId: u(1) }), answer('assistant-1', '早睡早')],
    stored: [said(u(1), '一'), answer(u(2), '早睡早起')],
    shown: ['一', '早睡早'],
  },
  {
    when: 'a card has no words and a note is not stored',
    list: [
      said('user-quick-1', '今日运气'),
      answer('ai-quick-1', '', { msgType: 'quick-feature', quickFeatureId: 4 }),
      answer('wen-1', '声音闻诊'),
    ],
    stored: [
      said(u(1), '今日运气'),
      answer(u(2), '今日运气', { msgType: 'quick-feature', quickFeatureId: 4 }),
      said(u(3), '来自通话'),
    ],
    shown: ['今日运气', '', '声音闻诊', '来自通话'],
  },
  {
    when: 'a plan was made',
    list: [said('user-1', '七天计划'), answer('plan-1', '', { msgType: 'plan-run', planRun: run('七日') })],
    stored: [said(u(1), '七天计划'), answer(u(2), '', { msgType: 'plan-run', planRun: run('七日') })],
    shown: ['七天计划', ''],
  },
  {
    when: 'a message was deleted on another device',
    list: [said(u(1), '一'), answer(u(2), '好')],
    stored: [answer(u(2), '好')],
    shown: ['好'],
  },
])('nothing is lost or doubled when $when', ({ list, stored, isOpening, shown }) => {
  const merged = mergeStored({ list, stored, isOpening });
  expect(merged.map(({ content }) => content)).toEqual(shown);
  // What comes again changes nothing: the list is not drawn anew.
  expect(mergeStored({ list: merged, stored })).toBe(merged);
});
