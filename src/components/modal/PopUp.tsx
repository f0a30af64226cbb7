import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { Focus } from '@/platform/Focus';
import { prefersLessMotion } from '../motion/motion';
import { ToastHost } from '../notice/ToastHost';

export interface PopUpProps {
  visible: boolean;
  animationType?: 'none' | 'slide' | 'fade';
  /** The phone's back button and the Escape key. */
  onClose?: () => void;
  children: ReactNode;
  testID?: string;
  /** Its name. Without one its heading names it. */
  'aria-label'?: string;
}

/**
 * What every modal stands on: the layout's direction, which a modal does not take over from its screen, and
 * the toasts that would else lie behind it.
 */
export function PopUp({
  visible,
  animationType = 'fade',
  onClose,
  children,
  testID,
  'aria-label': label,
}: PopUpProps) {
  const [wasOpened, setOpened] = useState(visible);
  if (visible && !wasOpened) setOpened(true);
  const content = useRef<View>(null);
  useEffect(() => {
    if (visible && !label) Focus.nameDialog(content.current);
  });
  if (!visible && !wasOpened) return null;

  return (
    <Modal
      transparent
      statusBarTranslucent
      visible={visible}
      animationType={prefersLessMotion() ? 'none' : animationType}
      onRequestClose={() => onClose?.()}
      onDismiss={Focus.settle}
      {...(label && { 'aria-label': label })}
    >
      <View
        ref={content}
        style={styles.whole}
        testID={testID}
        {...{ dir: I18nService.isRTL ? 'rtl' : 'ltr' }}
      >
        {children}
        {visible && <ToastHost usual="top" />}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
