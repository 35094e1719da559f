import type { FiveElement } from '@/almanac/fiveElements';
import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';

type Texts = readonly string[];
type OtherType = { code: string; name: string; desc: string };

/** One of the twenty-five types, as the service tells of it. */
export type TemperamentResult = {
  needInquiry?: false;
  element: FiveElement;
  key?: string;
  code: string;
  elegantName: string;
  elegantTitle?: string;
  fullName: string;
  /** In the old chapter of the twenty-five kinds of people. */
  deruDazName?: string;
  stateWord?: string;
  yinyang?: string;
  form?: string;
  /** Words with blanks between them. */
  formRole?: string;
  formDesc?: string;
  /** Six hex digits: two of opacity are appended. */
  colorHex: string;
  particleColor: string;
  persona: string;
  tags: Texts;
  /** "specified" for a type that was asked for by name. */
  source: string;
  routing?: { engine: string };
  /** These two are the user's own; another's type has none. */
  lifeIndex?: number;
  confidence?: number;
  constitution: string;
  radarData: readonly { name: string; value: number; max: number }[];
  /** A source, a colon and the quotation. */
  classicText: string;
  modernTranslation: string;
  sourceText?: string;
  modernDesc: string;
  physicalTraits: readonly { label: string; value: string }[];
  growthTips: Texts;
  coreDrive: string;
  highFitJobs: Texts;
  lowFitJobs: Texts;
  loveMode: { desc: string; redFlags: Texts; sweetSpots: Texts };
  wealthView: string;
  soulMate: OtherType;
  nemesis: OtherType;
  bestPartner: { career: string; competition: string };
  celebrities?: Texts;
  luckyElements: Record<'color' | 'direction' | 'material' | 'plant', string> & { number: string | number };
  /** What of the care below is not for whoever reads it: directions by their keys, practices by their names. */
  careNotFor?: Texts;
  poem: { content: string; author: string };
};

type Asked = { code?: string; key?: string };

/** The type that is asked for, or else the user's own, which a guest can have too. */
export const temperamentOf = ({ code, key }: Asked) => {
  const query = code ? { code } : key ? { key } : {};
  return ownResource(
    ['life-archive', 'temperament', query],
    () => callServer<TemperamentResult | { needInquiry: true }>('/life-archive/temperament', { query }),
    { isForGuests: true },
  );
};

export const titleOf = ({ elegantTitle, elegantName }: TemperamentResult): string =>
  elegantTitle || elegantName;

/** What a classical passage says, without its source and its marks. */
export const quotationOf = (classicText?: string): string =>
  (classicText ?? '').replace(/^[^:：]*[:：]?[\s"“„'«「]*/, '').replace(/(?<!\s)\s*["”“'»」](\.?)$/, '$1');
