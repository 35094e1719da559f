import type { UiDictionary } from './dictionaries/uiDictionary';

let language = 'zh-CN';
let pack: UiDictionary = {};
let isChosen = false;

/** The language of code outside components. */
export const getRuntimeLanguage = (): string => language;

/** What the user had translated into it. */
export const getRuntimePack = (): UiDictionary => pack;

export function setRuntimeLanguage(tag: string, userPack: UiDictionary = {}): void {
  if (!tag || tag === 'system') return;
  language = tag;
  pack = userPack;
  isChosen = true;
}

/** For the start: the device's own language holds until someone chooses one. */
export function assumeRuntimeLanguage(tag: string): void {
  if (!isChosen) language = tag;
}
