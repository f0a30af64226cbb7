import { NavigationContext } from '@react-navigation/native';
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { BottomSheetModal } from './BottomSheetModal';
import { ModalView } from './ModalView';
import { PopUp } from './PopUp';

beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'] }));
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

const content = <Text>inside</Text>;

test.each([
  [
    'ModalView',
    (close: () => void) => (
      <ModalView visible onClose={close}>
        {content}
      </ModalView>
    ),
  ],
  [
    'BottomSheetModal',
    (close: () => void) => <BottomSheetModal isModalVisible onCloseModal={close} content={content} />,
  ],
])('%s is closed by a press beside its content, by Escape and by the back button', (_, draw) => {
  const close = vi.fn();
  render(draw(close));
  fireEvent.click(screen.getByText('inside'));
  expect(close).not.toHaveBeenCalled();
  // The second press of a double tap on the button that opened it.
  fireEvent.click(screen.getByTestId('backdrop'));
  expect(close).not.toHaveBeenCalled();
  vi.advanceTimersByTime(500);
  fireEvent.click(screen.getByTestId('backdrop'));
  expect(close).toHaveBeenCalledTimes(1);
  window.history.replaceState(null, '');
  window.dispatchEvent(new PopStateEvent('popstate'));
  expect(close).toHaveBeenCalledTimes(2);
  fireEvent.keyDown(document, { key: 'Escape' });
  expect(close).toHaveBeenCalledTimes(3);
});

test.each([
  ['a pop-up hides while another page is open, and shows again afterwards', false],
  ['a pop-up that must stay open shows above another page', true],
])('%s', (_, staysOpen) => {
  const listeners: Record<string, () => void> = {};
  const navigation = {
    isFocused: () => true,
    addListener: (event: string, listener: () => void) => {
      listeners[event] = listener;
      return () => {};
    },
  };
  render(
    <NavigationContext.Provider value={navigation as never}>
      <PopUp visible staysOpen={staysOpen} animationType="none">
        {content}
      </PopUp>
    </NavigationContext.Provider>,
  );
  expect(screen.getByText('inside')).toBeTruthy();
  act(() => listeners.blur());
  expect(screen.queryByText('inside') !== null).toBe(staysOpen);
  act(() => listeners.focus());
  expect(screen.getByText('inside')).toBeTruthy();
});
