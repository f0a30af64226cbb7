import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { Text, type TextProps } from './Text';

interface Props extends TextProps {
  children?: string;
}

/** An error that appears on an open page, if there is one. Screen readers read it out at once. */
export function ErrorText({ children: error, ...others }: Props) {
  useEffect(() => {
    // Android and browsers read a live region out by themselves. An iPhone may have several errors to read, after the
    // name of the pressed button.
    if (error && PlatformUtils.isIOS()) {
      AccessibilityInfo.announceForAccessibilityWithOptions(error, { queue: true });
    }
  }, [error]);
  if (!error) return null;
  return (
    <Text role="alert" accessibilityLiveRegion="polite" {...others}>
      {error}
    </Text>
  );
}
