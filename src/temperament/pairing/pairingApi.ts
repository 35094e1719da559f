import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';
import type { IconName } from '@/core/screen/Icon';
import type { AvatarProfile } from '@/persona/avatarUnlocks';

export type TemperamentTypeCard = {
  /** Such as 土君. */
  code: string;
  name: string;
  title: string;
  element: string;
  form: string;
  yinyang: string;
  oneLiner: string;
  /** "#" and six digits: two of opacity are appended. */
  colorHex: string;
};

export type OfficialPairing = { code: string; name: string; reason: string; target?: TemperamentTypeCard };

export type PairingCatalog = {
  self: TemperamentTypeCard;
  catalog: readonly TemperamentTypeCard[];
  matches: Record<'best' | 'buddy' | 'worst', OfficialPairing>;
};

export type PairingSide = Pick<TemperamentTypeCard, 'code' | 'name' | 'colorHex'>;

export type PairingResult = {
  score: number;
  relation: string;
  a: PairingSide;
  b: PairingSide;
  official: boolean;
  desc: string;
  advice: readonly string[];
  dimensions?: readonly {
    label: string;
    verdict: string;
    a: number;
    b: number;
    note: string;
    weakerNote?: string;
  }[];
};

/** All types with the pairs of one of them: the one named, or the user's own. */
export const pairingCatalog = (code: string | undefined) =>
  ownResource(
    ['pairing', code ?? ''],
    () => callServer<PairingCatalog>('/life-archive/pairing', { query: { code } }),
    { isForGuests: true },
  );

export const fetchPairing = (a: string, b: string) =>
  callServer<PairingResult>('/life-archive/pairing/match', { query: { a, b } });

export const PAIRING_RELATION_STYLES: Record<string, { icon: IconName; color: string } | undefined> = {
  天赐良缘: { icon: 'heart', color: '#EC4899' },
  最佳拍档: { icon: 'people', color: '#4A90D9' },
  雷区预警: { icon: 'thunderstorm', color: '#E8615A' },
  滋养之缘: { icon: 'leaf', color: '#10B981' },
  付出之缘: { icon: 'hand-left', color: '#F5A623' },
  同气相求: { icon: 'infinite', color: '#8B7CF6' },
  主导之相: { icon: 'flag', color: '#D4A843' },
  磨砺之相: { icon: 'fitness', color: '#94A3B8' },
  镜中之我: { icon: 'copy', color: '#7FBFA8' },
};
export const OTHER_RELATION = { icon: 'link', color: '#8B7CF6' } as const;

/** Somebody whose type is known: only such people are paired. */
export type RealArchive = { id: string; card: TemperamentTypeCard; owner: string; isSelf: boolean };

/** The user first; then the friends whose type the catalogue knows. */
export function realArchives(
  { self, catalog }: PairingCatalog,
  profiles: readonly AvatarProfile[],
  selfName: string,
): RealArchive[] {
  const friends = profiles.flatMap(({ id, name, code }) => {
    const card = catalog.find((type) => type.code === code);
    return card ? [{ id, card, owner: name, isSelf: false }] : [];
  });
  return [{ id: 'self', card: self, owner: selfName, isSelf: true }, ...friends];
}

const kindOf = ({ element, form }: TemperamentTypeCard) => `${element}行·${form}`;

/** What is sent to others: always of the official best, whatever else was tried. */
export function pairingShareText({ self, matches: { best } }: PairingCatalog): string {
  return [
    `【五行气质社交配对】我的型格：${self.name}（${kindOf(self)}）`,
    best.target && `天作之合：${best.target.name}（${kindOf(best.target)}）`,
    best.reason && `配对理据：${best.reason}`,
    '在澄岚APP查看完整配对推演 →',
  ]
    .filter(Boolean)
    .join('\n');
}
