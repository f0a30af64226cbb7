import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import type { AnimationPlayerProps } from './AnimationPlayerProps';
import { spareTime } from './spareTime';

/** The player is fetched with the first animation that is shown. */
const loadPlayer = async () => (await import('lottie-web/build/player/lottie_light_canvas')).default;

/** Milliseconds after which a page has come to rest. */
const REST_MS = 150;

/** Plays endlessly, except while the page scrolls: nobody sees it then, and each step slows down the page. */
function playExceptWhileScrolling(player: AnimationItem): () => void {
  let waiting: ReturnType<typeof setTimeout>;
  const rest = () => {
    player.pause();
    clearTimeout(waiting);
    waiting = setTimeout(() => player.play(), REST_MS);
  };
  player.play();
  addEventListener('scroll', rest, { capture: true, passive: true });
  return () => {
    removeEventListener('scroll', rest, { capture: true });
    clearTimeout(waiting);
  };
}

/** Plays the short animations that come with the app. */
export function AnimationPlayer({
  source,
  style,
  isPlaying = true,
  loop = true,
  speed = 1,
}: AnimationPlayerProps) {
  const frame = useRef<View>(null);
  const [player, setPlayer] = useState<AnimationItem>();
  const address = 'uri' in source ? source.uri : undefined;
  const document = 'uri' in source ? undefined : source;

  useEffect(() => {
    let animation: AnimationItem | undefined;
    let isGone = false;
    spareTime()
      .then(loadPlayer)
      .then((lottie) => {
        if (isGone) return;
        animation = lottie.loadAnimation({
          container: frame.current as unknown as Element,
          // Separate page elements would be laid out again with every step.
          renderer: 'canvas',
          loop,
          autoplay: false,
          // The player writes into the document that it is given.
          ...(address ? { path: address } : { animationData: structuredClone(document) }),
        });
        setPlayer(animation);
      })
      // A decoration that fails to load needs no report.
      .catch(() => {});
    return () => {
      isGone = true;
      animation?.destroy();
    };
  }, [address, document, loop]);

  useEffect(() => {
    player?.setSpeed(speed);
    if (isPlaying && player && loop) return playExceptWhileScrolling(player);
    if (isPlaying) player?.play();
    else player?.goToAndStop(0, true);
  }, [player, isPlaying, loop, speed]);

  return <View ref={frame} aria-hidden style={style} />;
}
