import { useRef, useState } from 'react';

import type { PersonaGenEvent, PersonaImage } from '../generation/personaApi';
import { EMPTY_PERSONA_RUN, withPersonaEvent } from '../generation/personaRun';

type Paint = (onEvent: (event: PersonaGenEvent) => void) => Promise<void>;

/** One figure in the making at a time, and how far it is. It goes on when its screen is left. */
export function usePaintingRun() {
  const isPainting = useRef(false);
  const [isRunning, setIsRunning] = useState(false);
  const [run, setRun] = useState(EMPTY_PERSONA_RUN);

  const start = async (paint: Paint, onImage: (image: PersonaImage, missing?: readonly string[]) => void) => {
    if (isPainting.current) return;
    isPainting.current = true;
    setIsRunning(true);
    setRun(EMPTY_PERSONA_RUN);
    await paint((event) => {
      setRun((state) => withPersonaEvent(state, event));
      if (event.type === 'result' && event.image) onImage(event.image, event.missing);
    });
    isPainting.current = false;
    setIsRunning(false);
  };
  return { run, isRunning, start };
}
