import { useEffect, useState } from 'react';

import { ConsoleText, type ConsoleTextProps } from './ConsoleText';

type TypewriterProps = Omit<ConsoleTextProps, 'children'> & { text: string };

/** Types a text into view; another text starts from nothing. */
export const Typewriter = ({ text, ...style }: TypewriterProps) => (
  <Typing key={text} text={text} {...style} />
);

function Typing({ text, ...style }: TypewriterProps) {
  const [shown, setShown] = useState(0);
  const tickMs = Math.max(18, Math.min(48, 1400 / Math.max(text.length, 1)));
  useEffect(() => {
    if (shown >= text.length) return;
    const tick = setTimeout(() => setShown(shown + 1), tickMs);
    return () => clearTimeout(tick);
  }, [shown, text, tickMs]);
  return (
    <ConsoleText {...style} aria-label={text}>
      {text.slice(0, shown)}
    </ConsoleText>
  );
}
