import { mapDmMessage } from '../messages/dmRecords';

import { strangerRule } from './strangerRule';

const message = (sender_id: string, msg_type = 'text') => mapDmMessage({ id: '1', sender_id, msg_type });

test.each([
  ['nothing was said', [], false, true, false],
  ['one text was sent', [message('me')], false, true, true],
  ['only a picture was sent', [message('me', 'image')], false, true, false],
  ['a notice came in their name', [message('me'), message('she', 'system')], false, true, true],
  ['they answered', [message('me'), message('she')], false, false, false],
  ['the user follows them', [message('me')], true, false, false],
  ['it is not known whom the user follows', [message('me')], undefined, false, false],
])('words to a stranger when %s', (_, messages, isFollowing, isLimited, isBlocked) => {
  const rule = strangerRule(messages, 'she', isFollowing);
  expect([rule.isLimited, !!rule.onlyMessage]).toEqual([isLimited, isBlocked]);
});
