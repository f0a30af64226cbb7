import { type ReactNode, type Ref, useState } from 'react';
import { Animated, type ScrollViewProps } from 'react-native';
import { ConfigHelper } from '@/config/ConfigHelper';
import { FieldsPage } from '@/platform/AboveKeyboard';
import { Drawing } from '@/platform/Drawing';
import type { ScrollView } from '@/platform/ScrollView';
import { isHybris } from '@/root';

/** Height of the bar that replaces the pictures. */
export const BAR = 56;

const AnimatedPage = Animated.createAnimatedComponent(FieldsPage);

interface Props extends Pick<ScrollViewProps, 'onScroll' | 'onLayout'> {
  toolBar: ReactNode;
  toolBarHeight: number;
  children: ReactNode;
  ref?: Ref<ScrollView>;
}

const isPinned = (): boolean =>
  !isHybris && ConfigHelper.fetchPDPBehaviour().productScrollBehaviourMode === 'Offset';

/** A block above the content of a page. When pinned, it stays in place and fades while the content covers it. */
export function CollapsibleToolBar({ toolBar, toolBarHeight, children, onScroll, onLayout, ref }: Props) {
  // Doesn't change while the page is mounted.
  const [{ offset, isFading, height }] = useState(() => ({
    offset: new Animated.Value(0),
    isFading: isPinned(),
    height: toolBarHeight + BAR,
  }));
  const follow = Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
    useNativeDriver: Drawing.nativeDriver,
    listener: onScroll,
  });
  const opacity = offset.interpolate({
    inputRange: [0, height / 2, height],
    outputRange: [1, 1, 0],
    extrapolate: 'clamp',
  });
  return (
    <AnimatedPage
      ref={ref}
      bounces={false}
      overScrollMode="never"
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      onScroll={isFading ? follow : onScroll}
      onLayout={onLayout}
      testID="productPage"
    >
      {isFading ? (
        <Animated.View style={{ opacity, transform: [{ translateY: offset }] }} testID="pinnedBlock">
          {toolBar}
        </Animated.View>
      ) : (
        toolBar
      )}
      {children}
    </AnimatedPage>
  );
}
