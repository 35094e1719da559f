import { useEffect, useState } from 'react';

import { Text, type TextProps } from './Text';
import { announce } from './text/announce';
import { wordsIn } from './text/wordsIn';

/** Says the words when they come and whenever they change; none say nothing. */
export function useAnnounced(words: string | undefined, isUrgent = false): void {
  useEffect(() => {
    if (words) announce(words, { isUrgent });
  }, [words, isUrgent]);
}

type AnnouncedProps = TextProps & {
  /** Comes before whatever is being said. */
  isUrgent?: boolean;
  /** It was there to be read when the screen came: only what it changes to is told. */
  isStanding?: boolean;
};

/** A text that tells of something that has just happened: a screen reader says it, wherever its focus is. */
export function Announced({ isUrgent, isStanding = false, ...text }: AnnouncedProps) {
  const words = wordsIn(text.children);
  const [first] = useState(words);
  const [hasChanged, setHasChanged] = useState(!isStanding);
  if (!hasChanged && words !== first) setHasChanged(true);
  useAnnounced(hasChanged ? words : undefined, isUrgent);
  return <Text {...text} />;
}
