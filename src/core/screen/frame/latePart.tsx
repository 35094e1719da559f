import { useEffect, useEffectEvent, useState, type ComponentType } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { tg } from '@/i18n/translate';

import { firstWords } from './firstWords';

type Load<P> = () => Promise<ComponentType<P>>;

/** What opens and closes; a part without these is wanted as long as it is there. */
type Opening = { open?: boolean; visible?: boolean; onClose?: () => void };

/**
 * A part whose code loads when it is first opened, and which stays for its way out. Where that fails its user may try
 * again: a plain `lazy` would take the whole screen down and remember the failure for good.
 */
export const latePart = <P extends object>(load: Load<P>) =>
  comingLate<P & Opening>(load, (tryAgain, { onClose }) =>
    showAlert(tg('加载失败'), tg('网络连接失败，请检查网络后重试'), [
      { text: tg('取消'), style: 'cancel', onPress: onClose },
      { text: tg('重试'), onPress: tryAgain },
    ]),
  );

const AGAIN_AFTER_MS = 15_000;

/** The same for what nobody has asked for: it comes when it can, and not before the first words. */
export const backgroundPart = <P extends object>(load: Load<P>) =>
  comingLate<P & Opening>(
    () => firstWords().then(load),
    (tryAgain) => void setTimeout(tryAgain, AGAIN_AFTER_MS),
  );

function comingLate<P extends Opening>(load: Load<P>, onFailure: (tryAgain: () => void, props: P) => void) {
  let loaded: ComponentType<P> | undefined;
  const fetchPart = async () => (loaded ??= await load());

  function LatePart(props: P) {
    const [Part, setPart] = useState(() => loaded);
    const [attempt, setAttempt] = useState(0);
    const tellFailure = useEffectEvent(() => onFailure(() => setAttempt(attempt + 1), props));
    const isWanted = props.open !== false && props.visible !== false;
    useEffect(() => {
      if (Part || !isWanted) return;
      let isLeft = false;
      fetchPart().then(
        (part) => isLeft || setPart(() => part),
        () => isLeft || tellFailure(),
      );
      return () => {
        isLeft = true;
      };
    }, [Part, isWanted, attempt]);
    return Part ? <Part {...props} /> : null;
  }
  /** Brings the code before it is needed. What fails now is loaded when it is opened. */
  LatePart.prepare = () => void fetchPart().catch(() => {});
  return LatePart;
}
