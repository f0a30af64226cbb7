import { useEffect, useRef, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';
import { Drawing } from '@/platform/Drawing';
import { LayoutDirection } from '@/platform/LayoutDirection';
import { Picture } from '@/platform/Picture';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';
import { glide, prefersLessMotion } from '../motion/motion';

/** The tile that demonstrates the gesture. The first one may be under a finger. */
const GUIDE = 1;

/** Milliseconds until it moves, and until it moves back. */
const REST = 1200;
const LOOK = 1000;

let hasPeeked = false;

/** Moves the pictures of one tile aside by half, once in each run, to show that there are more. */
function usePeek(index: number, width: number) {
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

interface Props {
  /** Pictures of the product, the main one first. */
  pictures: readonly string[];
  width: number;
  height: number;
  /** Index of the tile in its list. */
  index: number;
  /** Gets the index of the new picture after each step forward. */
  onTurned?: (page: number) => void;
}

/** A listed product's pictures, to swipe through in its tile. Each loads only when it is reached. */
export function TilePictures({ pictures, width, height, index, onTurned }: Props) {
  const [first] = pictures;
  const row = useRef<ScrollView>(null);
  const page = useRef(0);
  const furthest = useRef(0);
  const [state, setState] = useState({ first, reached: 0, shown: 0 });
  // A list reuses tiles that have left the screen for other products.
  const { reached, shown } = state.first === first ? state : { reached: 0, shown: 0 };
  const peek = usePeek(index, width);
  const lastToLoad = Math.max(reached, peek.isPeeking ? 1 : 0);
  const previousFirst = useRef(first);
  useEffect(() => {
    if (previousFirst.current === first) return;
    previousFirst.current = first;
    if (page.current > 0)
      row.current?.scrollTo({ x: Drawing.scrollTo(0, furthest.current), animated: false });
    page.current = 0;
  }, [first]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    furthest.current = contentSize.width - layoutMeasurement.width;
    const place = Drawing.scrolledBy(contentOffset.x, furthest.current) / width;
    const nearest = Math.round(place);
    const next = Math.max(reached, Math.ceil(place));
    if (next !== reached || nearest !== shown) setState({ first, reached: next, shown: nearest });
    if (Math.abs(place - nearest) >= 0.4 || nearest === page.current) return;
    if (nearest > page.current) onTurned?.(nearest);
    page.current = nearest;
  };

  function measure(content: number): void {
    const wasMeasured = furthest.current > 0;
    furthest.current = content - width;
    // After a change of the window's size it would stop between two pictures.
    if (wasMeasured)
      row.current?.scrollTo({ x: Drawing.scrollTo(page.current * width, furthest.current), animated: false });
  }

  return (
    <>
      <ScrollView
        ref={row}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        onContentSizeChange={measure}
        style={[styles.row, Drawing.sideRow]}
        testID="tilePictures"
      >
        {pictures.map((picture, at) => (
          <Animated.View key={at} style={[{ width, height }, peek.motion]}>
            {at <= lastToLoad && <Picture source={picture} style={styles.picture} />}
          </Animated.View>
        ))}
      </ScrollView>
      {lastToLoad > 0 && (
        <View style={styles.marks} pointerEvents="none">
          {pictures.map((_, at) => (
            <View key={at} style={[styles.mark, at === shown && styles.current]} />
          ))}
        </View>
      )}
    </>
  );
}

const styles = createStyles(({ colors }) => ({
  row: { position: 'absolute', top: 0, bottom: 0, start: 0, end: 0 },
  picture: { width: '100%', height: '100%' },
  marks: {
    position: 'absolute',
    bottom: 4,
    start: 0,
    end: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 4,
  },
  mark: { width: 5, height: 5, borderRadius: 3, backgroundColor: colors.lightGray },
  current: { backgroundColor: colors.jaguar },
}));
