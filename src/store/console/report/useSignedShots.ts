import { useEffect, useState } from 'react';

import { entryIn } from '@/almanac/entryIn';
import type { ReportShot } from '@/store/customers/archive/visit';

import { signShotUrls } from './reportPublishing';

/** The photos under addresses that hold now, where the service gives some; without one where it keeps them no longer. */
export function useSignedShots(shots: ReportShot[]): ReportShot[] {
  const [sources, setSources] = useState<Record<string, string>>({});
  useEffect(() => {
    let isOver = false;
    const keys = shots.flatMap(({ key }) => key || []);
    void signShotUrls(keys).then(({ urls, ended }) => {
      if (isOver || keys.length === 0) return;
      setSources({ ...urls, ...Object.fromEntries(ended.map((key) => [key, ''])) });
    });
    return () => {
      isOver = true;
    };
  }, [shots]);
  return shots.map((shot) => ({ ...shot, src: (shot.key && entryIn(sources, shot.key)) ?? shot.src }));
}
