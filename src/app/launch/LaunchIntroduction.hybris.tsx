import { useEffect } from 'react';
import type { IntroductionProps } from './IntroductionProps';
import { LaunchPicture } from './LaunchPicture';

/** What the launch shows while it works. */
export function LaunchIntroduction({ onEnd }: IntroductionProps) {
  useEffect(onEnd, [onEnd]);
  return <LaunchPicture />;
}
