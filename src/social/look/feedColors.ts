import { useSettings } from '@/core/preferences/SettingsProvider';

import { QC, QC_AT_NIGHT, qcStyles, qcStylesIn, type FeedColors } from './qc';

/** The community's colours as they are now. */
export const useFeedColors = (): FeedColors => (useSettings().isDark ? QC_AT_NIGHT : QC);

/** Gives a hook for styles that are made of the community's colours: one sheet by day, one by night. */
export function feedStyles<Styles>(make: (colors: FeedColors, shared: typeof qcStyles) => Styles) {
  const byDay = make(QC, qcStyles);
  const byNight = make(QC_AT_NIGHT, qcStylesIn(QC_AT_NIGHT));
  return () => (useSettings().isDark ? byNight : byDay);
}

export const useQcStyles = feedStyles((_, shared) => shared);
