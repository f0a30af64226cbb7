import { type ComponentType, useEffect, useState } from 'react';
import { pause } from '@/platform/pause';
import { Logger } from '@/utils/Logger';

/** Milliseconds until code that failed to load is requested again. */
const PAUSE = 3000;

/** A part of a screen whose code loads when it is first drawn. Its place stays empty until then. */
export function lazyPart<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> {
  let Part: ComponentType<Props> | undefined;
  return (props) => {
    const [, setLoaded] = useState(Part !== undefined);
    useEffect(() => {
      let isOpen = true;
      (async () => {
        while (isOpen && !Part) {
          try {
            Part = await load();
          } catch (error) {
            Logger.warn('A part of the screen could not be loaded', error);
            await pause(PAUSE);
          }
        }
        if (isOpen) setLoaded(true);
      })();
      return () => {
        isOpen = false;
      };
    }, []);
    return Part && <Part {...props} />;
  };
}
