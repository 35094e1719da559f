import { mapDmMessage } from '../messages/dmRecords';

import { strangerRule } from './strangerRule';

const message = (sender_id: string, msg_type = 'text') => mapDmMessage({ id: '1', sender_id, msg_type });

test.each([
  ['nothing was said', [], 'stranger', 'limited'],
  ['one text was sent', [message('me')], 'stranger', 'silent'],
  ['a notice came in their name', [message('me'), message('she', 'system')], 'stranger', 'silent'],
  ['they answered', [message('me'), message('she')], 'stranger', 'no calls'],
  ['they follow each other', [message('me')], 'friend', 'all'],
  ['a child is theirs, not the user’s', [message('she')], 'barred', 'no calls'],
  ['the service has not said who they are', [message('me')], undefined, 'no calls'],
] as const)('what may be sent when %s', (_, messages, tie, expected) => {
  const { mayCall, isLimited, onlyMessage } = strangerRule(messages, 'she', tie);
  const found = mayCall ? 'all' : onlyMessage ? 'silent' : isLimited ? 'limited' : 'no calls';
  expect(found).toBe(expected);
});
