import { useMemo, useState } from 'react';
import { Animated, View } from 'react-native';
import { Drawing } from '@/platform/Drawing';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';
import type { CarouselOptions } from './CarouselOptions';
import { PageMarks } from './PageMarks';
import { useCarousel } from './useCarousel';

interface Props<Item> {
  options: CarouselOptions<Item>;
  /** False holds back the first step, for example until the first picture has loaded. */
  startCarousel?: boolean;
  testID?: string;
  /** Names the row, which makes it reachable by keyboard. */
  'aria-label'?: string;
}

/** Pages to swipe through, which can also advance automatically. */
export function AutoScrollCarousel<Item>(props: Props<Item>) {
  // The key restarts the carousel when the number of pages changes.
  return <Pages key={props.options.data?.length ?? 0} {...props} />;
}

function Pages<Item>({ options, startCarousel = true, testID, 'aria-label': label }: Props<Item>) {
  const { data = [], renderItem, childWidth, childHeight, isEnhancedSimplifiedPDP = false } = options;
  const carousel = useCarousel({
    ...options,
    count: data.length,
    isStarted: startCarousel,
  });
  const [scrolled] = useState(
    () => new Animated.Value(Drawing.animatedScroll(0, childWidth * (data.length - 1))),
  );
  const follow = Animated.event([{ nativeEvent: { contentOffset: { x: scrolled } } }], {
    useNativeDriver: Drawing.nativeDriver,
    listener: carousel.onScroll,
  });

  // A new position renders the page marks again, not the pages.
  const pages = useMemo(() => data.map((item, at) => renderItem?.(item, at)), [data, renderItem]);
  // Large pictures load only when the shopper is one page away from them.
  const [reached, setReached] = useState(1);
  if (carousel.index >= reached) setReached(carousel.index + 1);

  const kind = isEnhancedSimplifiedPDP ? 'bar' : options.numberPaginationEnabled ? 'number' : 'dots';
  return (
    <View
      testID={testID}
      style={isEnhancedSimplifiedPDP ? styles.start : styles.centre}
      onPointerEnter={() => carousel.hold('pointer')}
      onPointerLeave={() => carousel.release('pointer')}
      onFocus={() => carousel.hold('keyboard')}
      onBlur={() => carousel.release('keyboard')}
    >
      <AnimatedRow
        ref={carousel.row}
        {...(label && data.length > 1 && { role: 'group', 'aria-label': label, tabIndex: 0 })}
        horizontal
        bounces={false}
        overScrollMode="never"
        snapToInterval={childWidth}
        disableIntervalMomentum
        decelerationRate="fast"
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        removeClippedSubviews={isEnhancedSimplifiedPDP && !PlatformUtils.isAndroid()}
        style={[styles.row, { width: childWidth }, Drawing.restingRow]}
        onScroll={follow}
        onScrollBeginDrag={() => carousel.hold('finger')}
        onScrollEndDrag={() => carousel.release('finger')}
        onContentSizeChange={(width) => carousel.measure(width, childWidth)}
      >
        {pages.map((page, at) => (
          <View
            key={at}
            style={[
              { width: childWidth },
              Boolean(childHeight) && { height: childHeight },
              Drawing.restingItem,
            ]}
          >
            {at <= reached && page}
          </View>
        ))}
      </AnimatedRow>
      {options.showPagination && (
        <PageMarks
          kind={kind}
          count={data.length}
          index={carousel.index}
          scrolled={scrolled}
          childWidth={childWidth}
        />
      )}
    </View>
  );
}

const AnimatedRow = Animated.createAnimatedComponent(ScrollView);

const styles = createStyles(() => ({
  centre: { alignItems: 'center' },
  start: { alignItems: 'flex-start' },
  row: { maxWidth: '100%', flexGrow: 0 },
}));
