import { isTypedNote } from '../answer/memo/memoIntent';
import type { ChatView } from '../chatView';
import type { Conversation } from '../conversation/conversation';
import { sendTyped } from '../conversation/sending';

/** Typed words go to the assistant, unless they begin as a note to oneself. */
export function takeTypedWords(
  conversation: Conversation,
  view: ChatView,
  words: Parameters<typeof sendTyped>[1],
): void {
  if (!words.images?.length && isTypedNote(words.text)) view.open({ kind: 'memo', text: words.text });
  else sendTyped(conversation, words);
}
