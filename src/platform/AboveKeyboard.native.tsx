import {
  type ComponentPropsWithRef,
  createContext,
  type PropsWithChildren,
  useContext,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { Keyboard, KeyboardAvoidingView, Platform, StyleSheet, TextInput, View } from 'react-native';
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

const IsAboveKeyboard = createContext(false);

/**
 * Fills the remaining space and ends above the keyboard. React Native's own view assumes that its parent begins at the
 * top of the screen, so it needs the distance.
 */
export function AboveKeyboard({ children }: PropsWithChildren) {
  const place = useRef<View>(null);
  const [top, setTop] = useState(0);
  return (
    <View
      ref={place}
      style={styles.whole}
      onLayout={() => place.current?.measureInWindow((_, y) => setTop(y))}
    >
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={top} style={styles.whole}>
        <IsAboveKeyboard value>{children}</IsAboveKeyboard>
      </KeyboardAvoidingView>
    </View>
  );
}

/** Scrolls to the field that is typed in, if the shortened list hides it. Android does so itself. */
function showField(list: ScrollView, content: View): void {
  const field = TextInput.State.currentlyFocusedInput();
  if (!field || !content.contains(field)) return;
  const frame = list.getNativeScrollRef()!.getBoundingClientRect();
  const hiddenHeight = field.getBoundingClientRect().bottom - frame.bottom;
  if (hiddenHeight > 0) list.scrollTo({ y: frame.top - content.getBoundingClientRect().top + hiddenHeight });
}

/**
 * A page of fields above the keyboard; one with a fixed part below the fields needs `AboveKeyboard` around both. Alone on
 * an iPhone, the list makes room itself, and scrolls to the field that is typed in. Inside `AboveKeyboard` it must not: it
 * would add the keyboard's height before it is shortened, and keep that empty room.
 */
export function FieldsPage({ ref, ...props }: ComponentPropsWithRef<typeof ScrollView>) {
  const isAboveKeyboard = useContext(IsAboveKeyboard);
  const list = useRef<ScrollView>(null);
  const content = useRef<View>(null!);
  useImperativeHandle(ref, () => list.current!, []);
  const keyboardHeight = useKeyboardHeight();
  useEffect(() => {
    if (isAboveKeyboard && keyboardHeight > 0) showField(list.current!, content.current);
  }, [isAboveKeyboard, keyboardHeight]);
  const page = (
    <ScrollView
      ref={list}
      innerViewRef={content}
      keyboardDismissMode="on-drag"
      automaticallyAdjustKeyboardInsets={!isAboveKeyboard}
      {...props}
    />
  );
  return isAboveKeyboard || Platform.OS === 'ios' ? page : <AboveKeyboard>{page}</AboveKeyboard>;
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
