import { useContext, useRef, useState } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { useTokenLook } from '../base/useTokenLook';
import { withLatestHandlers } from '../base/withLatestHandlers';
import { DropdownViewState } from './DropdownViewState';
import { FieldFrameContext } from './FieldFrame';
import type { Option } from './Option';
import { DropdownFace, type FaceLook } from './picker/DropdownFace';
import { OptionMenu, type Place } from './picker/OptionMenu';
import { PickerBottomSheet, type SizeStock } from './picker/PickerBottomSheet';
import { useWheelValue } from './picker/useWheelValue';
import { WheelPanel } from './picker/WheelPanel';
import { splitStyle } from './splitStyle';

type Value = Option['value'];

export interface PickerDropdownProps extends Omit<FaceLook, 'style' | 'isTokenLook' | 'isCompact'> {
  data?: Option[];
  value?: Value;
  /** Gets the option that the shopper settled on. */
  onDonePress?: (value: Value) => void;
  /** Called for each option that the wheel passes before the shopper settles. */
  onValueChange?: (value: Value) => void;
  /** A press on the face of a pop-up; with `SIMPLIFIED_VIEW` it opens a screen in place of the list. */
  onPress?: () => void;
  dropDownViewType?: DropdownViewState;
  /** The confirmed list from below, as the product page's new collection asks for it. */
  newCTC?: boolean;
  isBasket?: boolean;
  isFromBasketRevamp?: boolean;
  isAddress?: boolean;
  /** An option chosen elsewhere, shown when the list lacks the value. */
  addressValue?: Option;
  /** Shows each option's picture before its text. */
  imageWithText?: boolean;
  /** A picture's address by the option's text, where it is not the concept's own. */
  image?: (label: string) => string;

  isSizeSelection?: boolean;
  selectedProductSize?: Value;
  updateSelectedSize?: (value: Value) => void;
  sizesWithStockDetails?: SizeStock[];
  /** The product that still needs a size. */
  unSelectedID?: string;
  disableAlertInDropdrown?: boolean;

  leftAlignedButtonTitle?: string;
  isPaddingiOSPopUp?: boolean;
  isTokenizedUIRevampEnabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  pickerContainerStyle?: StyleProp<ViewStyle>;
  iosDropdownStyle?: StyleProp<TextStyle>;
  androidContainerStyle?: StyleProp<ViewStyle>;
  androidDropdownStyle?: StyleProp<TextStyle>;
  androidPlaceHolderStyle?: StyleProp<TextStyle>;
}

const sameValue = (one: unknown, other: unknown): boolean => String(one) === String(other);

function PickerDropdownView({
  data = [],
  value,
  onDonePress,
  onValueChange,
  onPress,
  dropDownViewType,
  newCTC = false,
  isBasket = false,
  isFromBasketRevamp = false,
  isAddress = false,
  addressValue,
  imageWithText = false,
  image = (label) => ConfigHelper.constructConceptDynamicURL(label, I18nService.locale),
  isSizeSelection = false,
  selectedProductSize,
  updateSelectedSize,
  sizesWithStockDetails,
  unSelectedID,
  disableAlertInDropdrown = false,
  leftAlignedButtonTitle,
  isPaddingiOSPopUp,
  isTokenizedUIRevampEnabled,
  containerStyle,
  pickerContainerStyle,
  iosDropdownStyle,
  androidContainerStyle,
  androidDropdownStyle,
  androidPlaceHolderStyle,
  placeholderStyle,
  ...look
}: PickerDropdownProps) {
  const isTokenLook = useTokenLook(isTokenizedUIRevampEnabled);
  const place = useRef<View>(null);
  const [anchor, setAnchor] = useState<Place>();
  const [modalVisible, setModalVisible] = useState(false);
  const [confirmed, setConfirmed] = useState<Value>();
  const [held, setHeld] = useWheelValue(value, { isBasket, newCTC, isAddress });

  const name = useContext(FieldFrameContext)?.label ?? look.placeholder;

  const isSimplified = dropDownViewType === DropdownViewState.SIMPLIFIED_VIEW;
  const isPopUp = newCTC || PlatformUtils.isIOS() || isSimplified;
  const opensScreen = Boolean(onPress) && isSimplified;
  const isWheel = PlatformUtils.isIOS() && !newCTC;

  const current = (isSizeSelection ? selectedProductSize : undefined) ?? value ?? confirmed;
  const chosen = data.find((option) => sameValue(option.value, current));
  const shown = chosen ?? (current === addressValue?.value ? addressValue : undefined);
  const imageOf = imageWithText ? ({ label }: Option) => image(label) : undefined;

  const open = () => {
    if (isPopUp) onPress?.();
    if (opensScreen || data.length === 0) return;
    if (!isPopUp) {
      place.current?.measureInWindow((x, y, width, height) => setAnchor({ x, y, width, height }));
      return;
    }
    setHeld(chosen?.value ?? '');
    setModalVisible(true);
  };
  const close = () => {
    setModalVisible(false);
    setAnchor(undefined);
  };
  const change = (next: Value) => {
    setHeld(next);
    onValueChange?.(next);
  };
  const settle = (next: Value) => {
    close();
    setConfirmed(next);
    if (isSizeSelection) updateSelectedSize?.(next);
    onDonePress?.(next);
  };

  // An untouched wheel shows its first option, and so does one whose option has disappeared.
  const standing = data.find((option) => sameValue(option.value, held)) ?? data[0];

  const isMissing = Boolean(unSelectedID) && !shown && !disableAlertInDropdrown;
  return (
    <View style={!isPopUp && pickerContainerStyle}>
      <DropdownFace
        {...look}
        face={place}
        text={shown?.label}
        isOpen={modalVisible || anchor !== undefined}
        onPress={open}
        isWrong={look.isWrong || isMissing}
        isTokenLook={isTokenLook}
        isCompact={isFromBasketRevamp}
        placeholderStyle={[placeholderStyle, !isPopUp && androidPlaceHolderStyle]}
        style={[
          containerStyle,
          isPopUp ? iosDropdownStyle : [androidContainerStyle, splitStyle(androidDropdownStyle).text],
        ]}
      />
      {!isPopUp && (
        <OptionMenu
          anchor={anchor}
          name={name}
          data={data}
          value={chosen?.value}
          imageOf={imageOf}
          onChoose={(next) => {
            onValueChange?.(next);
            settle(next);
          }}
          onClose={close}
        />
      )}
      {isPopUp && isWheel && (
        <WheelPanel
          isVisible={modalVisible}
          name={name}
          data={data}
          value={held}
          onValueSelect={change}
          onDone={() => (standing ? settle(standing.value) : close())}
          onCancel={close}
          leftAlignedButtonTitle={leftAlignedButtonTitle}
          isPadded={isPaddingiOSPopUp}
        />
      )}
      {isPopUp && !isWheel && (
        <PickerBottomSheet
          isVisible={modalVisible}
          data={data}
          value={chosen?.value}
          heading={look.placeholder}
          imageOf={imageOf}
          sizesWithStockDetails={sizesWithStockDetails}
          isSilent={disableAlertInDropdrown}
          onValueChange={onValueChange}
          onConfirm={settle}
          onClose={close}
        />
      )}
    </View>
  );
}

/**
 * The option picker: a wheel from below on iOS, a menu at its face on Android. It is drawn again when its look
 * changes, and always runs its owner's latest handlers.
 */
export const PickerDropdown = withLatestHandlers(PickerDropdownView);
