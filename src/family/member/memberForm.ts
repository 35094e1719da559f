import { ANY_OTHER_RELATION, genderOfRelation, INVITE_RELATIONS } from '@/core/profiles/relations';
import { zh } from '@/i18n/zh';

import type { MemberTexts } from '../familyApi';

export const GENDERS: readonly string[] = zh(['男', '女']);
export const CALENDARS: readonly string[] = zh(['公历', '农历']);

/** The form of a relative: of their relation it knows the chosen word and the user's own. */
export type MemberValues = Omit<MemberTexts, 'relation'> & { chosen: string; otherRelation: string };

/** A relation that is not among the words is the user's own. */
export function memberValuesOf({ relation = '', ...texts }: Partial<MemberTexts>): MemberValues {
  const isUsual = relation !== ANY_OTHER_RELATION && INVITE_RELATIONS.includes(relation);
  return {
    name: texts.name ?? '',
    chosen: isUsual || !relation ? relation : ANY_OTHER_RELATION,
    otherRelation: isUsual ? '' : relation,
    gender: texts.gender || '男',
    birthTime: texts.birthTime ?? '',
    birthPlace: texts.birthPlace ?? '',
    currentPlace: texts.currentPlace ?? '',
    calendar: texts.calendar === '农历' ? '农历' : '公历',
  };
}

/** What changes when a relation is chosen: most of them say whether it is a man or a woman. */
export function relationChosen(chosen: string): Partial<MemberValues> {
  if (chosen === ANY_OTHER_RELATION) return { chosen };
  return { chosen, otherRelation: '', gender: genderOfRelation(chosen) };
}

export const getFinalRelation = ({ chosen, otherRelation }: MemberValues): string =>
  chosen === ANY_OTHER_RELATION ? otherRelation.trim() : chosen;

/** The relative as they are sent, or why they cannot be yet. */
export function readMember(values: MemberValues): { member: MemberTexts } | { refusal: string } {
  const { chosen, otherRelation, ...texts } = values;
  const name = texts.name.trim();
  const relation = getFinalRelation(values);
  if (!name) return { refusal: zh('请输入成员姓名') };
  if (!relation) return { refusal: zh('请选择与本人关系') };
  return { member: { ...texts, name, relation } };
}
