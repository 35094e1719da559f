import { ConsoleNews } from '@/store/kit/ConsoleText';

import type { Desk } from './useDesk';

/** What came of the last step. */
export const DeskWord = ({ word }: Pick<Desk, 'word'>) =>
  word && (
    <ConsoleNews size="body" tone={word.tone}>
      {word.text}
    </ConsoleNews>
  );
