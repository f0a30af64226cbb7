import { type ReactNode, useEffect } from 'react';
import { AccessibilityInfo, type StyleProp, type TextStyle } from 'react-native';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { createStyles } from '@/theme/createStyles';
import { Text } from '../text/Text';

interface Props {
  children?: ReactNode;
  error?: string;
  testId?: string;
  hideError?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  /** Id of the error text, for the control's `aria-describedby`. */
  id?: string;
}

/** A control with its error text below. */
export function WithFieldError({ children, error, testId, hideError = false, labelStyle, id }: Props) {
  const shown = hideError ? undefined : error;
  useEffect(() => {
    // Android and browsers read a live region out by themselves.
    if (shown && PlatformUtils.isIOS()) AccessibilityInfo.announceForAccessibility(shown);
  }, [shown]);

  return (
    <>
      {children}
      {shown ? (
        <Text id={id} type="regular" aria-live="polite" style={[styles.error, labelStyle]} testID={testId}>
          {shown}
        </Text>
      ) : null}
    </>
  );
}

const styles = createStyles(({ form }) => ({
  error: { color: form.formErrorColor, marginTop: PlatformUtils.isIOS() ? 3 : 4 },
}));
