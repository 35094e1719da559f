import { API_HOST } from '@/core/config/deployment';
import { digitalHumanSource } from '@/persona/digitalHuman';

import type { TemperamentPosterData } from '../poster/TemperamentPoster';

type Texts<Name extends string> = Record<Name, string>;
type Partner = { code: string; name: string; reason?: string };

/** What a found constitution has to say when it is shared or kept. */
export type ConstitutionToShare = {
  persona: Texts<
    | 'code'
    | 'key'
    | 'name'
    | 'title'
    | 'englishName'
    | 'yinyang'
    | 'element'
    | 'deruDazName'
    | 'stateWord'
    | 'oneLiner'
    | 'verse'
    | 'verseSource'
    | 'persona'
  > & {
    tags: readonly string[];
    radar: readonly { label: string; value: number }[];
    lucky: Texts<'color' | 'numbers'>;
    match: { best: Partner; worst: Partner };
  };
  constitution: Texts<
    | 'element'
    | 'tone'
    | 'form'
    | 'season'
    | 'elegantName'
    | 'fullName'
    | 'oldName'
    | 'trait'
    | 'tendency'
    | 'nourish'
    | 'visual'
  >;
  elementMeta: { colors: Texts<'main' | 'glow'> };
  /** A path on the service. */
  digitalHuman: { image: string };
};

/** The card of a constitution. */
export function constitutionPoster(
  { persona, constitution, elementMeta, digitalHuman }: ConstitutionToShare,
  {
    t,
    fontsLoaded,
    gender,
  }: { t: (text: string) => string; fontsLoaded: boolean; gender: string | undefined },
): TemperamentPosterData {
  const { code, key, name, title, element, verse, verseSource, tags, radar, lucky, match } = persona;
  return {
    code,
    name,
    title,
    subName: `${t(persona.yinyang)}${t(constitution.element)}形人`,
    element,
    colorHex: elementMeta.colors.main,
    particleColor: elementMeta.colors.glow,
    verse,
    verseSource,
    persona: persona.persona,
    radar: radar.map(({ label, value }) => ({ name: label, value })),
    tags,
    luckyColor: lucky.color,
    luckyNumber: lucky.numbers,
    soulMate: match.best,
    nemesis: match.worst,
    avatarUri: API_HOST + digitalHuman.image,
    avatarSource: digitalHumanSource([code, key, name], gender),
    fontsLoaded,
  };
}
