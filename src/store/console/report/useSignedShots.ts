import { useEffect, useState } from 'react';

import type { ReportShot } from '@/store/customers/archive/visit';

import { signShotUrls } from './reportPublishing';

/** The photos under addresses that hold now, where the service gives some. */
export function useSignedShots(shots: ReportShot[]): ReportShot[] {
  const [urls, setUrls] = useState<Record<string, string>>({});
  useEffect(() => {
    let isOver = false;
    const keys = shots.flatMap(({ key }) => key || []);
    void signShotUrls(keys).then((signed) => {
      if (!isOver && Object.keys(signed).length > 0) setUrls(signed);
    });
    return () => {
      isOver = true;
    };
  }, [shots]);
  return shots.map((shot) => ({ ...shot, src: (shot.key && urls[shot.key]) || shot.src }));
}
