import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { BottomInset } from '../toolbar/BottomInset';
import { Backdrop } from './Backdrop';
import { PopUp, type PopUpProps } from './PopUp';
import { Rising } from './Rising';

interface Props extends Pick<PopUpProps, 'aria-label' | 'staysOpen' | 'testID'> {
  isModalVisible: boolean;
  onCloseModal?: () => void;
  content: ReactNode;
}

/** A sheet that slides in from below. */
export function BottomSheetModal({ isModalVisible, onCloseModal, content, ...popUp }: Props) {
  return (
    <PopUp visible={isModalVisible} onClose={onCloseModal} {...popUp}>
      <Backdrop onPress={onCloseModal} style={sheetStyles.dimmed} />
      <Rising isRisen={isModalVisible} style={sheetStyles.sheet}>
        <SheetHandle />
        {content}
        <BottomInset />
      </Rising>
    </PopUp>
  );
}

const SheetHandle = () => (
  <View style={sheetStyles.handle} testID="viwCloseModal">
    <Picture source={Images.minus} resizeMode="contain" style={sheetStyles.bar} />
  </View>
);

const sheetStyles = createStyles(({ colors }) => ({
  dimmed: { backgroundColor: colors.overlayGray },
  sheet: {
    marginTop: 'auto',
    maxHeight: '92%',
    backgroundColor: colors.white,
    borderTopStartRadius: 20,
    borderTopEndRadius: 20,
    paddingVertical: 10,
  },
  handle: { height: 12, width: '100%', alignItems: 'center', justifyContent: 'center' },
  bar: { width: 48, height: 12 },
}));
