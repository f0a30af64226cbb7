/*
 * Shows the logo and reports the end right after mounting, so the launch never waits for it.
 */
import { useEffect } from 'react';
import type { IntroductionProps } from './IntroductionProps';
import { LaunchPicture } from './LaunchPicture';

/** Shown while the app starts. */
export function LaunchIntroduction({ onEnd }: IntroductionProps) {
  useEffect(onEnd, [onEnd]);
  return <LaunchPicture />;
}
