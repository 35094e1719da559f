import type { FamilyMember } from '../archive/family';
import { toSimplified } from '../core/characters';
import { mentionsIn } from './kin';

/** By which names a text can speak of a relative. */
export function namesOf({ name: written }: FamilyMember): readonly string[] {
  // Questions come in simplified characters; in talks a name stays as its family writes it.
  const names = [...new Set([toSimplified(written), written])];
  // "妈" as a name is a relation.
  return names.flatMap((name) => {
    if (!name || mentionsIn(name).length) return [];
    return name.length > 2 ? [name, name.slice(1)] : [name];
  });
}

/** Puts the relation in place of the name, so that "一禾咳嗽" and "女儿咳嗽" are read alike. */
export function relationsFor(family: readonly FamilyMember[]): (text: string) => string {
  const members = family.map((member) => {
    const [kin = '别人'] = mentionsIn(member.relation)[0]?.kin ?? [];
    return { names: namesOf(member), kin };
  });
  return (text) =>
    members.reduce((said, { names, kin }) => {
      const name = names.find((one) => said.includes(one));
      return name ? said.replaceAll(name, kin) : said;
    }, text);
}
