import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { FoldingProps } from './FoldingProps';
import { glide } from './motion';

type Phase = 'open' | 'moving' | 'folded';

/** Opens and closes its content, and the content below glides along. */
export function Folding({ isOpen, height: expected = 0, children }: FoldingProps) {
  const [part] = useState(() => new Animated.Value(isOpen ? 1 : 0));
  const [height, setHeight] = useState(expected);
  const [phase, setPhase] = useState<Phase>(isOpen ? 'open' : 'folded');
  const wasOpen = useRef(isOpen);

  useEffect(() => {
    if (wasOpen.current === isOpen) return;
    wasOpen.current = isOpen;
    setPhase('moving');
    const move = glide(part, { toValue: isOpen ? 1 : 0, isTransform: false });
    move.start(({ finished }) => finished && setPhase(isOpen ? 'open' : 'folded'));
    return () => move.stop();
  }, [isOpen, part]);

  // The content sets its own height while it doesn't move.
  const room = phase !== 'open' && {
    height: part.interpolate({ inputRange: [0, 1], outputRange: [0, height] }),
    opacity: part,
  };
  return (
    <Animated.View style={[styles.frame, room, phase === 'folded' && styles.folded]}>
      <View onLayout={({ nativeEvent }) => setHeight((known) => nativeEvent.layout.height || known)}>
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  // Keyboard and screen readers skip hidden content.
  folded: { display: 'none' },
});
