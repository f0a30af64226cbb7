import { View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { useInsets } from '../base/useInsets';
import { Backdrop } from './Backdrop';
import { PopUp, type PopUpProps } from './PopUp';

/** Content in the middle of a dimmed screen, closed by a press beside it. */
export function ModalView({ children, ...popUp }: PopUpProps) {
  const { top, bottom } = useInsets();
  return (
    <PopUp {...popUp}>
      <View style={[styles.middle, { paddingTop: top, paddingBottom: bottom }]}>
        <Backdrop onPress={popUp.onClose} style={styles.dimmed} />
        <View>{children}</View>
      </View>
    </PopUp>
  );
}

const styles = createStyles(({ colors }) => ({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  dimmed: { backgroundColor: colors.transparentGray },
}));
