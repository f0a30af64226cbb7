/*
 * Looks for a launch film after mounting and shows the logo until one is found. With a film,
 * `onEnd` is left to the player; without one, or after a failed read, it is called at once, so
 * that the launch isn't held up.
 */
import { useEffect, useState } from 'react';
import { Logger } from '@/utils/Logger';
import { LaunchVideo } from './broadleaf/LaunchVideo';
import { type LaunchFilm, readLaunchFilm } from './broadleaf/loadSplashVideoData';
import type { IntroductionProps } from './IntroductionProps';
import { LaunchPicture } from './LaunchPicture';

/** Shown while the app starts: the concept's film, if it has one. */
export function LaunchIntroduction({ onFilm, onEnd }: IntroductionProps) {
  const [film, setFilm] = useState<LaunchFilm>();
  // Both callbacks must keep their identity between renders, or the film would be read again.
  useEffect(() => {
    readLaunchFilm()
      .catch((error) => Logger.info('The launch film could not be read', error))
      .then((launchFilm) => {
        setFilm(launchFilm ?? undefined);
        if (launchFilm) onFilm();
        else onEnd();
      });
  }, [onFilm, onEnd]);

  return film ? <LaunchVideo film={film} onEnd={onEnd} /> : <LaunchPicture />;
}
