import { Children, isValidElement, type ReactNode } from 'react';

/** All that can be read in what a part was given to draw. */
export const wordsIn = (node: ReactNode): string =>
  Children.toArray(node)
    .map((part) =>
      isValidElement<{ children?: ReactNode }>(part) ? wordsIn(part.props.children) : String(part),
    )
    .join('');
