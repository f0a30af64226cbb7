import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { glide } from './motion';

interface Props extends PropsWithChildren {
  isOpen: boolean;
}

/** Makes room for its content and takes it back, so that what lies below glides instead of jumping. */
export function Folding({ isOpen, children }: Props) {
  const [part] = useState(() => new Animated.Value(isOpen ? 1 : 0));
  const [height, setHeight] = useState(0);
  const [isFolded, setFolded] = useState(!isOpen);

  useEffect(() => {
    if (isOpen) setFolded(false);
    const move = glide(part, { toValue: isOpen ? 1 : 0, isTransform: false });
    move.start(({ finished }) => finished && setFolded(!isOpen));
    return () => move.stop();
  }, [isOpen, part]);

  const room = height > 0 && {
    height: part.interpolate({ inputRange: [0, 1], outputRange: [0, height] }),
    opacity: part,
  };
  return (
    <Animated.View style={[styles.frame, room, isFolded && styles.folded]}>
      <View onLayout={({ nativeEvent }) => setHeight((known) => nativeEvent.layout.height || known)}>
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  // Neither the keyboard nor a screen reader comes to what cannot be seen.
  folded: { display: 'none' },
});
