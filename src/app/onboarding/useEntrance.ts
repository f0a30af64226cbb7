import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { glide, prefersLessMotion } from '@/components/motion/motion';

const PAUSE_MS = 300;

/** Animates the concept's two logos into a bar, then the content. Each value runs from 0 to 1. */
export function useEntrance() {
  const [{ rise, shrink, fade, content }] = useState(() => ({
    rise: new Animated.Value(0),
    shrink: new Animated.Value(0),
    fade: new Animated.Value(0),
    content: new Animated.Value(0),
  }));

  useEffect(() => {
    const easing = Easing.linear;
    let entrance: Animated.CompositeAnimation | undefined;
    // Asks the phone early, so that the answer is there when the animation begins.
    prefersLessMotion();
    const timer = setTimeout(() => {
      entrance = Animated.sequence([
        Animated.parallel([
          glide(rise, { toValue: 1, duration: 400, isTransform: false }),
          glide(shrink, { toValue: 1, duration: 400, easing, isTransform: false }),
          glide(fade, { toValue: 1, duration: 200, easing, isTransform: false }),
        ]),
        glide(content, { toValue: 1, duration: 200, isTransform: false }),
      ]);
      entrance.start();
    }, PAUSE_MS);
    return () => {
      clearTimeout(timer);
      entrance?.stop();
    };
  }, [rise, shrink, fade, content]);

  return { rise, shrink, fade, content };
}
