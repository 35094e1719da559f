import { isTypedNote } from '../answer/memo/memoIntent';
import { openMemo } from '../answer/memo/openMemo';
import type { ChatView } from '../chatView';
import type { Conversation } from '../conversation/conversation';
import { sendTyped } from '../conversation/sending';

/** Typed words go to the assistant, unless they are to be kept. */
export function takeTypedWords(
  conversation: Conversation,
  view: ChatView,
  words: Parameters<typeof sendTyped>[1],
): void {
  if (!words.images?.length && isTypedNote(words.text)) openMemo(conversation, view, { text: words.text });
  else sendTyped(conversation, words);
}
