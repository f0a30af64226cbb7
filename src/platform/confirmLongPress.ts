import { Vibration } from 'react-native';
import { hostModule } from './hostModule';
import { PlatformUtils } from './PlatformUtils';

/** Lets the shopper feel that a long press was noticed. An iPhone's ordinary vibration is far too long for that. */
export function confirmLongPress(): void {
  if (PlatformUtils.isAndroid()) Vibration.vibrate(20);
  else hostModule('HapticFeedback')?.trigger('impactLight');
}
