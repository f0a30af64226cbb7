import { AlertContent, type AlertProps } from './AlertContent';
import { BottomSheetModal } from './BottomSheetModal';

/** An alert as a sheet at the bottom of the screen. */
export const AlertSheetModal = (props: AlertProps) => (
  <BottomSheetModal
    isModalVisible={props.visible}
    onCloseModal={props.onCancelPress}
    content={<AlertContent {...props} />}
    testID={props.testId}
  />
);
