import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { ErrorText } from '../../text/ErrorText';
import { FormButton } from '../FormButton';
import { CodeBoxes } from './CodeBoxes';
import { ResendLink } from './ResendLink';
import type { useCodeEntry } from './useCodeEntry';

interface Props {
  entry: ReturnType<typeof useCodeEntry>;
  /** Title of the button that checks the code. */
  title: string;
  children?: ReactNode;
}

/** Boxes for a sent code, with buttons to check it and to request a new one. */
export const CodeEntry = ({ entry, title, children }: Props) => (
  <View>
    <CodeBoxes
      formProps={entry.form}
      length={entry.length}
      isWrong={entry.isWrong}
      onEdit={entry.clearRefusal}
    />
    <View style={styles.room}>
      <ErrorText style={styles.refusal} testID="errCode">
        {entry.refusal}
      </ErrorText>
    </View>
    <FormButton formProps={entry.form} title={title} />
    <View style={styles.footer}>
      <ResendLink
        key={entry.resendAt}
        resendAt={entry.resendAt}
        isBusy={entry.isResending}
        onPress={entry.onResendPress}
      />
      {children}
    </View>
  </View>
);

const styles = createStyles(({ colors }) => ({
  room: { minHeight: 24, marginVertical: 10 },
  refusal: { color: colors.errorRed, textAlign: 'center' },
  footer: { marginTop: 16, gap: 12 },
}));
