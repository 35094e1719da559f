let language = 'zh-CN';
let isChosen = false;

/** The language of code outside components. */
export const getRuntimeLanguage = (): string => language;

export function setRuntimeLanguage(tag: string): void {
  if (!tag || tag === 'system') return;
  language = tag;
  isChosen = true;
}

/** For the start: the device's own language holds until someone chooses one. */
export function assumeRuntimeLanguage(tag: string): void {
  if (!isChosen) language = tag;
}
