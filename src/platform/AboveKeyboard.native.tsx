import {
  type ComponentPropsWithRef,
  createContext,
  type PropsWithChildren,
  useContext,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { Keyboard, KeyboardAvoidingView, Platform, StyleSheet, View } from 'react-native';
import { ScrollView } from './ScrollView';

/** Height of the open keyboard. */
export function useKeyboardHeight(): number {
  const [height, setHeight] = useState(() => Keyboard.metrics()?.height ?? 0);
  useEffect(() => {
    const events = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => setHeight(endCoordinates.height)),
      Keyboard.addListener('keyboardDidHide', () => setHeight(0)),
    ];
    return () => {
      for (const event of events) event.remove();
    };
  }, []);
  return height;
}

/** Tells the parent view whether its fields make room for the keyboard themselves. */
const OwnRoom = createContext<((hasOwnRoom: boolean) => void) | undefined>(undefined);

/**
 * Fills the remaining space and ends above the keyboard. React Native's own view assumes that its parent begins at the
 * top of the screen, so it needs the distance.
 */
export function AboveKeyboard({ children }: PropsWithChildren) {
  const place = useRef<View>(null);
  const [top, setTop] = useState(0);
  const [hasOwnRoom, setOwnRoom] = useState(false);
  return (
    <View
      ref={place}
      style={styles.whole}
      onLayout={() => place.current?.measureInWindow((_, y) => setTop(y))}
    >
      <KeyboardAvoidingView
        behavior="padding"
        enabled={!hasOwnRoom}
        keyboardVerticalOffset={top}
        style={styles.whole}
      >
        <OwnRoom value={setOwnRoom}>{children}</OwnRoom>
      </KeyboardAvoidingView>
    </View>
  );
}

/**
 * A page of fields above the keyboard; one with a fixed part below the fields needs `AboveKeyboard` around both. On an
 * iPhone it makes room itself, and scrolls to the field that is typed in; the parent view must not add the keyboard's
 * height a second time.
 */
export function FieldsPage(props: ComponentPropsWithRef<typeof ScrollView>) {
  const tell = useContext(OwnRoom);
  useLayoutEffect(() => {
    tell?.(Platform.OS === 'ios');
    return () => tell?.(false);
  }, [tell]);
  const page = <ScrollView keyboardDismissMode="on-drag" automaticallyAdjustKeyboardInsets {...props} />;
  return tell || Platform.OS === 'ios' ? page : <AboveKeyboard>{page}</AboveKeyboard>;
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
