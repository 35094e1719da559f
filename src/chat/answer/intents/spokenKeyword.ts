/** What somebody put between quotation marks of any kind. */
export const quotedIn = (text: string): string | undefined =>
  /[《「"']([^》」"']{1,20})[》」"']/.exec(text)?.[1];
