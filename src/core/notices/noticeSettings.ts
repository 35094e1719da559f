import type { NoticeCategory, NoticeKind } from './noticeCategories';

/** The switches of the inbox as they are kept; a missing one is on. */
export type NoticeSettings = Partial<Record<NoticeCategory | 'master', boolean>> & {
  sub?: Partial<Record<NoticeCategory, Record<string, boolean>>>;
};

/** Lays single switches over a record and keeps all others. */
export function withSwitches(settings: NoticeSettings, { sub, ...changes }: NoticeSettings): NoticeSettings {
  const kept = { ...settings.sub };
  for (const category of Object.keys(sub ?? {}) as NoticeCategory[]) {
    kept[category] = { ...kept[category], ...sub?.[category] };
  }
  return { ...settings, ...changes, sub: kept };
}

/** What holds: nothing below a switch that is off is on. */
export function switchesOf(settings: NoticeSettings) {
  const isOn = settings.master ?? true;
  const isCategoryOn = (category: NoticeCategory) => isOn && (settings[category] ?? true);
  return {
    isOn,
    isCategoryOn,
    isSubOn: (category: NoticeCategory, key: string) =>
      isCategoryOn(category) && (settings.sub?.[category]?.[key] ?? true),
  };
}

const placeOf = (kind: NoticeKind) => kind.split('/') as [NoticeCategory, string];

/**
 * What somebody has set themselves, or must not miss. Whoever wants a quiet inbox still takes their medicine: only the kind's
 * own switch silences it.
 */
const HEARD_ANYWAY: readonly NoticeKind[] = [
  'cultivation/goal',
  'archive/medSelf',
  'archive/familyActive',
  'archive/metricAbnormal',
  'archive/memberChange',
  'archive/realtime',
];

export const isWanted = (settings: NoticeSettings, kind: NoticeKind): boolean =>
  HEARD_ANYWAY.includes(kind)
    ? ownSwitchOf(settings, kind) !== false
    : switchesOf(settings).isSubOn(...placeOf(kind));

/** How a kind's own switch was turned, whatever stands above it; undefined before anybody has. */
export function ownSwitchOf({ sub }: NoticeSettings, kind: NoticeKind): boolean | undefined {
  const [category, key] = placeOf(kind);
  return sub?.[category]?.[key];
}

export const switchOf = (kind: NoticeKind, isOn: boolean): NoticeSettings => {
  const [category, key] = placeOf(kind);
  return { sub: { [category]: { [key]: isOn } } };
};
