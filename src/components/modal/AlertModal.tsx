import { View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { AlertContent, type AlertProps } from './AlertContent';
import { Backdrop } from './Backdrop';
import { PopUp } from './PopUp';

/** A question in the middle of the screen, which waits for its answer. */
export function AlertModal(props: AlertProps) {
  const { visible, onCancelPress, testId } = props;
  return (
    <PopUp visible={visible} onClose={onCancelPress} testID={testId}>
      <View style={styles.middle}>
        <Backdrop style={styles.dimmed} />
        <View style={styles.card}>
          <AlertContent {...props} />
        </View>
      </View>
    </PopUp>
  );
}

const styles = createStyles(({ colors }) => ({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  dimmed: { backgroundColor: colors.overlayGray },
  card: { width: '100%', maxWidth: 340, backgroundColor: colors.white, borderRadius: 12, overflow: 'hidden' },
}));
