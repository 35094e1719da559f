import { useEffect, useState, type ComponentType } from 'react';

import { showToast } from '@/core/dialogs/toast';
import { tg } from '@/i18n/translate';

/**
 * A part whose code loads when it is first shown. Out of reach of the network it stays away, and is
 * tried again the next time; a plain `lazy` would take the whole screen down with it.
 */
export function latePart<P extends object>(load: () => Promise<ComponentType<P>>) {
  let loaded: ComponentType<P> | undefined;

  return function LatePart(props: P) {
    const [Part, setPart] = useState<ComponentType<P> | undefined>(() => loaded);
    useEffect(() => {
      if (Part) return;
      let isWanted = true;
      load().then(
        (part) => {
          loaded = part;
          if (isWanted) setPart(() => part);
        },
        () => showToast({ kind: 'error', title: tg('网络连接失败，请检查网络后重试') }),
      );
      return () => {
        isWanted = false;
      };
    }, [Part]);
    return Part ? <Part {...props} /> : null;
  };
}
