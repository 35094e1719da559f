import type { Constitution25 } from '@/almanac/constitutions25';
import { digitalAvatarKey } from '@/persona/avatarNames';
import { codeOf, type Form } from '../archive/officialPairs';
import { comparePair } from '../reckoning/comparePair';
import type { Panel } from './paintPanel';
import { LINES, PLACES, THEMES, wantsTea, wishIn, type ThemeName } from './storyTexts';

export type Character = { type: Constitution25; name: string; gender?: string };

const COVER_SHAPE = 4 / 3;
const PANEL_SHAPE = 1 / 0.82;
/** The meeting itself, and how it ends: there a wish comes true. */
const WISHED_FOR = [2, 3];

/** A story of two people in four pictures, with what is to be painted for it. */
export function writeStory(a: Character, b: Character, { theme, note }: { theme: ThemeName; note: string }) {
  const { subtitle, cover, scenes, ending } = THEMES[theme];
  const wish = wishIn(note);
  const hasTea = wantsTea(note);
  const both = { a, b };
  const values: Record<string, string> = {
    a: a.name,
    b: b.name,
    placeA: PLACES[a.type.element],
    placeB: PLACES[b.type.element],
  };
  const fill = (text: string) => text.replace(/\{(\w+)\}/g, (_, name: string) => values[name]);
  const figures = [a, b].map(({ type, gender }) => ({ key: digitalAvatarKey(codeOf(type))!, gender }));
  const { relation, desc } = comparePair(a.type, b.type);
  const wished = [wish?.words, hasTea && '一壶茶'].filter(Boolean).join('和');

  return {
    title: `${a.name}与${b.name} · ${THEMES[theme].label}`,
    subtitle,
    logline: `${relation}：${desc.split('。')[0]}。${wished && `照你的心愿，故事里有了${wished}。`}`,
    ending,
    cover: {
      framing: 'together',
      land: a.type.element,
      air: wish?.air ?? cover,
      people: figures,
      shape: COVER_SHAPE,
    } satisfies Panel,
    panels: scenes.map(({ caption, says: [who, mood], framing, land, air, ...scene }, index) => {
      const isWished = WISHED_FOR.includes(index);
      const panel: Panel = {
        framing,
        land: both[land].type.element,
        air: (isWished && wish?.air) || air,
        hasTable: ('hasTable' in scene && scene.hasTable) || (isWished && hasTea),
        people: framing === 'first' ? figures.slice(0, 1) : figures,
        shape: PANEL_SHAPE,
      };
      return {
        caption: fill(caption),
        dialogue: LINES[codeOf(both[who].type)[1] as Form][mood],
        panel,
      };
    }),
  };
}
