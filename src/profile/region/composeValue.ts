/** One line for a place, from its largest part to its smallest; 市辖区 is no name that anybody uses. */
export const composeValue = (...parts: (string | undefined)[]): string =>
  parts
    .filter((part): part is string => !!part && part !== '市辖区')
    .filter((part, index, kept) => part !== kept[index - 1])
    .join(' ');
