import { useEffect, useEffectEvent, useRef } from 'react';

import { pageRightsOf } from '@/core/screen/frame/pageRights';

import type { PageFrameProps } from './PageFrame';

const APP_LINK = /^chenglan:/i;

/** A browser hides where a framed page goes, so the page itself says when it leads back into the app. */
export function PageFrame({ address, title, onAppLink, onLoading }: PageFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const hear = useEffectEvent(({ source, data }: MessageEvent) => {
    const isOfPage = source === frame.current?.contentWindow;
    if (isOfPage && typeof data === 'string' && APP_LINK.test(data)) onAppLink(data);
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => hear(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);
  return (
    <iframe
      ref={frame}
      src={address}
      title={title}
      // Its way back may also be a link for the whole window.
      sandbox={`${pageRightsOf(address)} allow-forms allow-top-navigation-by-user-activation`}
      referrerPolicy="no-referrer"
      onLoad={() => onLoading(false)}
      style={{ flex: 1, border: 0 }}
    />
  );
}
