import type { NoticeCategory } from './noticeCategories';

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
