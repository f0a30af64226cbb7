import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { LayoutDirection } from '@/platform/LayoutDirection';
import { glide, prefersLessMotion } from '../motion/motion';

/** The tile that demonstrates the gesture. The first one may be under a finger. */
const GUIDE = 1;

/** Milliseconds until it moves, and until it moves back. */
const REST = 1200;
const LOOK = 1000;

let hasPeeked = false;

/** Moves the pictures of one tile aside by half, once in each run, to show that there are more. */
export function usePeek(index: number, width: number) {
  const [aside] = useState(() => new Animated.Value(0));
  const [isPeeking, setPeeking] = useState(false);
  useEffect(() => {
    if (index !== GUIDE || hasPeeked || prefersLessMotion()) return;
    const half = (LayoutDirection.isRTL ? width : -width) / 2;
    const back = () => {
      hasPeeked = true;
      glide(aside, { toValue: 0 }).start();
    };
    let next = setTimeout(() => {
      setPeeking(true);
      glide(aside, { toValue: half }).start();
      next = setTimeout(back, LOOK);
    }, REST);
    return () => {
      clearTimeout(next);
      aside.setValue(0);
    };
  }, [index, width, aside]);
  return { isPeeking, motion: isPeeking && { transform: [{ translateX: aside }] } };
}
