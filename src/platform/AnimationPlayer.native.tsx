import LottieView from 'lottie-react-native';
import { useEffect, useRef } from 'react';
import type { AnimationPlayerProps } from './AnimationPlayerProps';

/** Plays the short animations that come with the app. */
export function AnimationPlayer({ source, isPlaying = true, loop = true, ...others }: AnimationPlayerProps) {
  const player = useRef<LottieView>(null);
  useEffect(() => {
    if (isPlaying) player.current?.play();
    else player.current?.reset();
  }, [isPlaying]);
  return (
    <LottieView
      {...others}
      ref={player}
      source={source as LottieView['props']['source']}
      autoPlay={isPlaying}
      loop={loop}
    />
  );
}
