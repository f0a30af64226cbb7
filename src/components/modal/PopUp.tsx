import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { AboveKeyboard } from '@/platform/AboveKeyboard';
import { Focus } from '@/platform/Focus';
import { ModalQueue, useModalTurn } from '@/platform/ModalTurn';
import { useInFront } from '../base/useIsVisible';
import { prefersLessMotion } from '../motion/motion';
import { ToastHost } from '../notice/ToastHost';
import { BackPressHandler } from '../toolbar/BackPressHandler';
import { AboveTabs } from '../toolbar/BottomInset';

export interface PopUpProps {
  visible: boolean;
  animationType?: 'none' | 'slide' | 'fade';
  /** The phone's back button and the Escape key. */
  onClose?: () => void;
  children: ReactNode;
  /** Keeps the modal open while a link opens another page, because its content would start again. */
  staysOpen?: boolean;
  testID?: string;
  /** The modal's name; its heading, if left out. */
  'aria-label'?: string;
}

/**
 * The base of every modal. Passes on the layout's direction, which modals don't inherit, and shows the toasts that
 * would lie behind. Costs nothing until first opened.
 */
export function PopUp(props: PopUpProps) {
  const [wasOpened, setOpened] = useState(props.visible);
  if (props.visible && !wasOpened) setOpened(true);
  return wasOpened || props.visible ? <OpenedPopUp {...props} /> : null;
}

function OpenedPopUp({
  visible,
  animationType = 'fade',
  onClose,
  children,
  staysOpen = false,
  testID,
  'aria-label': label,
}: PopUpProps) {
  // When a link from outside opens another page, the modal hides until the shopper comes back.
  const isInFront = useInFront();
  const { isTurn: isShown, onGone, queue } = useModalTurn(visible && (isInFront || staysOpen));
  const content = useRef<View>(null);
  useEffect(() => {
    if (isShown && !label) Focus.nameDialog(content.current);
  });

  return (
    <Modal
      transparent
      visible={isShown}
      animationType={prefersLessMotion() ? 'none' : animationType}
      onRequestClose={() => onClose?.()}
      onDismiss={() => {
        onGone();
        Focus.settle();
      }}
      {...(label && { 'aria-label': label })}
    >
      <View
        ref={content}
        style={styles.whole}
        testID={testID}
        // The only way out that every iPhone's screen reader has.
        onAccessibilityEscape={onClose}
        collapsable={false}
        {...{ dir: I18nService.isRTL ? 'rtl' : 'ltr' }}
      >
        <ModalQueue queue={queue}>
          <AboveTabs value={false}>
            <AboveKeyboard>{children}</AboveKeyboard>
          </AboveTabs>
        </ModalQueue>
        {isShown && <ToastHost usual="top" />}
        {/* A browser's modals don't hear of its back button. */}
        {isShown && <BackPressHandler onBack={() => onClose?.()} />}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
