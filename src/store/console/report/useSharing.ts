import { useState } from 'react';

import { useIsShown } from '@/core/screen/presence/useIsShown';

import type { Guidance } from '../speech/guidance';
import { publishReport, type Publication, type ReportShareResult } from './reportPublishing';

/** A publication under way until there is a result or an error. */
export type Share = { publication: Publication; result?: ReportShareResult; error?: string };

/** Publishes the report that is shown. What comes after it has been left is dropped. */
export function useSharing(guidance: Guidance) {
  const [share, setShare] = useState<Share | null>(null);
  const isShown = useIsShown();

  const send = async (publication: Publication, words: { ready: string; linked: string }) => {
    const started: Share = { publication };
    setShare(started);
    const ended = await outcomeOf(publication);
    if (!isShown()) return;
    setShare((current) => (current === started ? ended : current));
    if (ended.result) guidance.say(ended.result.storeLinked ? words.linked : words.ready);
  };

  return {
    share,
    publish: (publication: Publication) =>
      send(publication, {
        ready: '二维码好了，请客户扫一下带走。',
        linked: '二维码好了，请客户扫一下带走。报告已同步到本店后台。',
      }),
    /** The same page once more. */
    retry: ({ publication }: Share) =>
      send(publication, {
        ready: '这次成了，请客户扫一下。',
        linked: '这次成了，请客户扫一下。已同步到本店后台。',
      }),
  };
}

async function outcomeOf(publication: Publication): Promise<Share> {
  try {
    return { publication, result: await publishReport(publication) };
  } catch (error) {
    return { publication, error: (error as Error).message || '生成分享链接失败' };
  }
}
