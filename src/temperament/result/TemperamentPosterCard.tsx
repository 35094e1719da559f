import { digitalHumanSource } from '@/persona/digitalHuman';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useProfile } from '@/core/profiles/profileApi';

import { buildTemperamentCaption } from '../poster/temperamentCaption';
import { TemperamentPoster } from '../poster/TemperamentPoster';

import { titleOf, type TemperamentResult } from './temperamentApi';

export function buildShareCaption(result: TemperamentResult, t: (text: string) => string): string {
  const { code, elegantName: name, poem, element } = result;
  return buildTemperamentCaption({ code, name, title: titleOf(result), verse: poem.content, element }, t);
}

type TemperamentPosterCardProps = { result: TemperamentResult; fontsLoaded: boolean };

/** The type as a card to keep or to send. */
export function TemperamentPosterCard({ result, fontsLoaded }: TemperamentPosterCardProps) {
  const { t } = useSettings();
  const { code, key, elegantName, element, poem, luckyElements } = result;
  const { gender } = useProfile().data ?? {};
  const { colorHex, particleColor, persona, tags, soulMate, nemesis, lifeIndex } = result;
  return (
    <TemperamentPoster
      d={{
        code,
        name: elegantName,
        title: t(titleOf(result)),
        subName: t(result.fullName),
        element,
        colorHex,
        particleColor,
        verse: poem.content,
        verseSource: poem.author,
        persona,
        radar: result.radarData.map(({ name, value }) => ({ name, value })),
        tags,
        luckyColor: luckyElements.color,
        luckyNumber: String(luckyElements.number),
        soulMate,
        nemesis,
        lifeIndex,
        avatarSource: digitalHumanSource([code, key, elegantName], gender),
        fontsLoaded,
      }}
    />
  );
}
