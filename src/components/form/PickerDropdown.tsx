import { useContext, useEffect, useRef, useState } from 'react';
import { type LayoutRectangle, type StyleProp, View, type ViewStyle } from 'react-native';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { withLatestHandlers } from '../base/withLatestHandlers';
import { FieldFrameContext } from './FieldFrame';
import type { Option } from './Option';
import { DropdownFace, type FaceDesign } from './picker/DropdownFace';
import { OptionMenu } from './picker/OptionMenu';
import { WheelPanel } from './picker/WheelPanel';

type Value = Option['value'];

interface Props extends Omit<FaceDesign, 'style'> {
  data?: Option[];
  value?: Value;
  /** Gets the option that the shopper settled on. */
  onDonePress?: (value: Value) => void;
  /** Opens a screen in place of the list. */
  onPress?: () => void;
  /** Loads missing options. The list opens as soon as they are there. Returns false if loading failed. */
  onEmptyPress?: () => Promise<boolean>;
  /** Moves the open wheel when the value is corrected meanwhile. */
  isBasket?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

const sameValue = (one: unknown, other: unknown): boolean => String(one) === String(other);

function PickerDropdownView({
  data = [],
  value,
  onDonePress,
  onPress,
  onEmptyPress,
  isBasket = false,
  containerStyle,
  ...fieldProps
}: Props) {
  const place = useRef<View>(null);
  const [anchor, setAnchor] = useState<LayoutRectangle>();
  const [isWheelOpen, setWheelOpen] = useState(false);
  const [areOptionsAwaited, setOptionsAwaited] = useState(false);
  const [confirmedValue, setConfirmedValue] = useState<Value>();
  const [wheelValue, setWheelValue] = useState<Value>('');
  useEffect(() => {
    if (isBasket && value !== undefined) setWheelValue(value);
  }, [value, isBasket]);

  const name = useContext(FieldFrameContext)?.label ?? fieldProps.placeholder;
  const isWheel = PlatformUtils.isIOS();
  const chosen = data.find((option) => sameValue(option.value, value ?? confirmedValue));

  const open = () => {
    if (onPress) return onPress();
    if (data.length === 0) return awaitOptions();
    if (!isWheel) {
      place.current?.measureInWindow((x, y, width, height) => setAnchor({ x, y, width, height }));
      return;
    }
    setWheelValue(chosen?.value ?? '');
    setWheelOpen(true);
  };
  const awaitOptions = async () => {
    setOptionsAwaited(true);
    if (!(await onEmptyPress?.())) setOptionsAwaited(false);
  };
  useEffect(() => {
    if (!areOptionsAwaited || data.length === 0) return;
    setOptionsAwaited(false);
    open();
  });
  const close = () => {
    setWheelOpen(false);
    setAnchor(undefined);
  };
  const confirmValue = (next: Value) => {
    close();
    setConfirmedValue(next);
    onDonePress?.(next);
  };

  // An untouched wheel shows its first option, and so does one whose option has disappeared.
  const middle = Math.max(
    0,
    data.findIndex((option) => sameValue(option.value, wheelValue)),
  );

  return (
    <View>
      <DropdownFace
        {...fieldProps}
        face={place}
        text={chosen?.label}
        isOpen={isWheelOpen || anchor !== undefined}
        onPress={open}
        style={containerStyle}
      />
      {isWheel ? (
        <WheelPanel
          isVisible={isWheelOpen}
          name={name}
          data={data}
          at={middle}
          onValueSelect={setWheelValue}
          onDone={() => (data[middle] ? confirmValue(data[middle].value) : close())}
          onCancel={close}
        />
      ) : (
        <OptionMenu
          anchor={anchor}
          name={name}
          data={data}
          value={chosen?.value}
          onChoose={confirmValue}
          onClose={close}
        />
      )}
    </View>
  );
}

/** The option picker: a wheel panel on iOS, a menu on Android. */
export const PickerDropdown = withLatestHandlers(PickerDropdownView);
