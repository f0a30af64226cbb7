import { type ReactNode, type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import {
  type LayoutRectangle,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Drawing } from '@/platform/Drawing';
import { createStyles } from '@/theme/createStyles';
import { useInsets } from '../base/useInsets';
import { Backdrop } from './Backdrop';
import { PopUp } from './PopUp';
import { ARROW, placePopover } from './placePopover';

interface Props {
  isVisible: boolean;
  /** Target of the bubble: a view, or an element that is drawn here. */
  from: RefObject<View | null> | ReactNode;
  placement?: 'top' | 'bottom' | 'auto';
  /** A tooltip leaves the screen behind it usable. */
  mode?: 'popover' | 'tooltip';
  onRequestClose?: () => void;
  popoverStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
  testID?: string;
}

const isRef = (from: Props['from']): from is RefObject<View | null> =>
  typeof from === 'object' && from !== null && 'current' in from;

/** A bubble that explains something on the page. */
export function Popover({
  isVisible,
  from,
  placement = 'bottom',
  mode = 'popover',
  onRequestClose,
  popoverStyle,
  children,
  testID,
}: Props) {
  const window = useWindowDimensions();
  const insets = useInsets();
  const ownTarget = useRef<View>(null);
  const layer = useRef<View>(null);
  const [origin, setOrigin] = useState({ x: 0, y: 0 });
  const [anchor, setAnchor] = useState<LayoutRectangle>();
  const [size, setSize] = useState<{ width: number; height: number }>();

  const measure = useCallback(() => {
    const view = isRef(from) ? from.current : ownTarget.current;
    view?.measureInWindow((x, y, width, height) => setAnchor({ x, y, width, height }));
  }, [from]);
  useEffect(() => {
    if (isVisible) measure();
    else setAnchor(undefined);
  }, [isVisible, measure]);

  const place = anchor && size && placePopover({ anchor, size, window, insets, placement });

  const bubble = anchor && (
    <View
      testID={testID}
      onLayout={({ nativeEvent }) => {
        setSize(nativeEvent.layout);
        // Whatever resizes the bubble, such as a font that arrives, may have moved the page too.
        measure();
      }}
      style={[
        styles.bubble,
        { maxWidth: window.width - 16 },
        popoverStyle,
        place ? [Drawing.left(place.x - origin.x), { top: place.y - origin.y }] : styles.unplaced,
      ]}
    >
      {place && (
        <View
          style={[
            styles.arrow,
            Drawing.left(place.arrowX - ARROW),
            place.isAbove ? { bottom: -ARROW / 2 } : { top: -ARROW / 2 },
          ]}
        />
      )}
      {children}
    </View>
  );

  return (
    <>
      {!isRef(from) && (
        <View ref={ownTarget} collapsable={false}>
          {from}
        </View>
      )}
      {mode === 'popover' ? (
        <PopUp visible={isVisible} onClose={onRequestClose}>
          <Backdrop onPress={onRequestClose} style={styles.clear} />
          {bubble}
        </PopUp>
      ) : (
        isVisible && (
          <View
            ref={layer}
            style={styles.layer}
            onLayout={() => layer.current?.measureInWindow((x, y) => setOrigin({ x, y }))}
          >
            {bubble}
          </View>
        )
      )}
    </>
  );
}

const styles = createStyles(({ colors }) => ({
  clear: { backgroundColor: colors.black6 },
  layer: { ...StyleSheet.absoluteFill, zIndex: 100, pointerEvents: 'box-none' },
  bubble: {
    position: 'absolute',
    borderRadius: 8,
    padding: 12,
    backgroundColor: colors.white,
    shadowColor: colors.black,
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.18,
    shadowRadius: 12,
    elevation: 6,
  },
  unplaced: { opacity: 0 },
  arrow: {
    position: 'absolute',
    width: ARROW * 2,
    height: ARROW * 2,
    borderRadius: 2,
    backgroundColor: colors.white,
    transform: [{ rotate: '45deg' }],
  },
}));
