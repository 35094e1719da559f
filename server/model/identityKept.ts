import { PREF_DEFAULTS, type UserPrefs } from '@/core/preferences/userPrefs';
import { familyOf } from '../archive/family';
import type { Profile } from '../archive/profile';
import type { OwnRecords } from '../core/records';
import { relationsFor } from '../person/familyNames';

/** What tells who somebody is or where to find them, whoever wrote it. */
const TELLING = [
  String.raw`https?:\/\/\S+`,
  String.raw`[\w.+-]{1,64}@[\w-]{1,64}(?:\.[\w-]+)+`,
  // Numbers of phones, cards and papers, but no day and no measured value.
  String.raw`(?<![\d.])(?!\d{4}[-/.]\d{1,2}[-/.])\+?\d(?:[ -]?\d){7,}[Xx]?(?![\d.])`,
  String.raw`(?<=(?:姓名|患者|联系人|住址|地址|name|address|patient) ?[：:] ?)[^\s，。；,;][^，。；,;\n]*`,
  String.raw`[\p{Script=Han}]{2,10}(?:路|街|巷|弄|大道|小区)[\p{Script=Han}\d]{0,8}\d+(?:号|栋|幢|弄|室|单元)[\d\p{Script=Han}-]{0,10}?(?=[，。；\s]|$)`,
  // To whom a draft is addressed.
  String.raw`(?<=发给同修「)[^」]+`,
];

const escaped = (name: string) => name.replace(/[\\^$.*+?()[\]{}|/-]/g, '\\$&');

/**
 * Puts marks in the place of names, numbers and addresses before a text leaves the machine, and puts those back into what
 * comes back.
 */
export function identityKept(own: OwnRecords) {
  const { real_name = '', nickname = '' } = own.one<Profile>('profile').read() ?? {};
  const { aiAddress } = { ...PREF_DEFAULTS, ...own.one<Partial<UserPrefs>>('preferences').read() };
  const names = [real_name, nickname, aiAddress].filter((name) => name.trim().length > 1);
  const telling = new RegExp([...names.map(escaped), ...TELLING].join('|'), 'giu');
  const kept: string[] = [];
  const markOf = (found: string) => {
    if (!kept.includes(found)) kept.push(found);
    return `⟨${kept.indexOf(found) + 1}⟩`;
  };
  return {
    hide: (text: string) => text.replace(telling, markOf),
    show: (text: string) => text.replace(/⟨(\d+)⟩/g, (mark, place) => kept[place - 1] ?? mark),
    /** "一禾咳嗽" says who coughs as well as "女儿咳嗽". */
    byRelation: relationsFor(familyOf(own).list({ oldestFirst: true })),
  };
}
