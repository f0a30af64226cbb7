import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

export interface SearchBarProps {
  /** The owner's value. Typed text shows at once. */
  searchString?: string;
  onChangeText?: (text: string) => void;
  onSubmit?: (search: { text: string }) => void;
  /** Page that the search for this text opens instead of a list, and its parameters. */
  redirectUrlString?: string;
  redirectUrl?: (url: string, text: string) => void;

  /** A bar that cannot be typed into is the face of a screen that a press opens. */
  editable?: boolean;
  onViewPress?: () => void;
  /** Raises the keyboard once, when the screen is ready. */
  shouldFocusKeyboard?: boolean;

  searchHint?: string;
  /** True when the bar shares its line with other controls. Suggestions then lack their introduction. */
  isNarrow?: boolean;
  /** Suggestions that take turns while nothing has been typed. */
  searchPlaceholderTexts?: readonly { value: string | null }[];

  showBackArrow?: boolean;
  onLeftButtonPress?: () => void;
  /** The end of the bar also while it is empty: the microphone. */
  showIconRight?: boolean;
  /** Opens the voice search. */
  triggerModal?: (isVisible: boolean) => void;
  /** Called after the text was cleared. */
  onRightButtonPress?: () => void;
  showScanIcon?: boolean;
  onScanPress?: () => void;

  /** Offers to cancel the search from the first press on. */
  canCancel?: boolean;
  /** Tells the owner when a search begins and ends, also without that button. */
  bubbleShowCancel?: (isShown: boolean) => void;

  isSearchHeaderEnabled?: boolean;
  isShippingScreen?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  searchBarStyle?: StyleProp<ViewStyle>;
  textInputStyle?: StyleProp<TextStyle>;
}
