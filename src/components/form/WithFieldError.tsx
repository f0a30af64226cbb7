import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { createStyles } from '@/theme/createStyles';
import { ErrorText } from '../text/ErrorText';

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
  return (
    <>
      {children}
      <ErrorText id={id} type="regular" style={[styles.error, labelStyle]} testID={testId}>
        {hideError ? undefined : error}
      </ErrorText>
    </>
  );
}

const styles = createStyles(({ colors }) => ({
  error: { color: colors.errorRed, marginTop: PlatformUtils.isIOS() ? 3 : 4 },
}));
