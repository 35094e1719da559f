import { mapDmMessage } from '../messages/dmRecords';

import { strangerRule } from './strangerRule';

const message = (sender_id: string, msg_type = 'text', content = '') =>
  mapDmMessage({ id: '1', sender_id, msg_type, content });

test.each([
  ['nothing was said', [], false, true, false],
  ['one text was sent', [message('me')], false, true, true],
  ['only a picture was sent', [message('me', 'image')], false, true, false],
  ['a notice came in their name', [message('me'), message('she', 'system')], false, true, true],
  [
    'a health alert came from them',
    [message('me'), message('she', 'system', '体征异常\n心率偏高')],
    false,
    false,
    false,
  ],
  ['they answered', [message('me'), message('she')], false, false, false],
  ['the user follows them', [message('me')], true, false, false],
  ['it is not known whom the user follows', [message('me')], undefined, false, false],
])('words to a stranger when %s', (_, messages, isFollowing, isLimited, isBlocked) => {
  const rule = strangerRule(messages, 'she', isFollowing);
  expect([rule.isLimited, !!rule.onlyMessage]).toEqual([isLimited, isBlocked]);
});
