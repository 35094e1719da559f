import type { FiveElement } from '@/almanac/fiveElements';
import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';

type Texts = readonly string[];
type Named<Name extends string> = Record<Name, string>;
export type PartnerType = { code: string; name: string; reason?: string };

/** The person that a type is, with all its readings. */
export type ConstitutionPersona = Named<
  | 'code'
  | 'key'
  | 'name'
  | 'title'
  | 'englishName'
  | 'yinyang'
  | 'element'
  | 'form'
  | 'deruDazName'
  | 'stateWord'
  | 'oneLiner'
  | 'totem'
  | 'verse'
  | 'verseSource'
  | 'persona'
  | 'source'
  | 'motto'
> & {
  /** From 0 to 100. */
  radar: readonly { label: string; value: number }[];
  tags: Texts;
  stress: Named<'type' | 'desc'>;
  growth: Texts;
  careers: { high: Texts; low: Texts };
  love: { mode: string; taboos: Texts; sweet: string };
  wealth: Named<'type' | 'desc'>;
  health: Named<'food' | 'exercise' | 'time' | 'warning'>;
  lucky: Named<'color' | 'numbers' | 'direction' | 'material' | 'plant'>;
  match: { best: PartnerType; buddy: PartnerType; worst: PartnerType };
  celebrities?: Texts;
};

export type ElementConstitution = Named<
  | 'tone'
  | 'season'
  | 'form'
  | 'elegantName'
  | 'fullName'
  | 'oldName'
  | 'trait'
  | 'tendency'
  | 'nourish'
  | 'visual'
> & { element: FiveElement };

/** Six hex digits each: two of opacity are appended. */
export type ElementColors = Named<'main' | 'deep' | 'light' | 'glow'>;

export type ElementMeta = {
  colors: ElementColors;
  formRoles: Partial<Record<string, { role?: string }>>;
  physique?: { classic: string; rows: readonly { label: string; value: string }[] };
};

/** What an axis of the radar tells of, and which elements weigh in it. */
export type RadarDimension = Named<'label' | 'meaning' | 'weight'>;

export type FullConstitution = {
  persona: ConstitutionPersona;
  constitution: ElementConstitution;
  elementMeta: ElementMeta;
  radarDims: readonly RadarDimension[];
  /** A path on the service. */
  digitalHuman: { image: string };
};

export type ConstitutionReading = Partial<FullConstitution> & {
  /** No inquiry has found a type yet. */
  needInquiry?: boolean;
  /** The birth, with its hour, is not known. */
  needProfile?: boolean;
};

const load = (query: { source?: string }) => () =>
  callServer<ConstitutionReading>('/life-archive/constitution', { query });

/** The type as the latest inquiry found it, and as the birth chart shows it. */
export const CURRENT_CONSTITUTION = ownResource(['life-archive', 'constitution', 'current'], load({}));
export const INNATE_CONSTITUTION = ownResource(
  ['life-archive', 'constitution', 'innate'],
  load({ source: 'innate' }),
);

export const isFull = (reading?: ConstitutionReading): reading is FullConstitution => !!reading?.persona;
