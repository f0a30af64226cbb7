import { cleanup, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { BottomSheetModal } from './BottomSheetModal';
import { ModalView } from './ModalView';

afterEach(cleanup);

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
])('%s is closed by a press beside its content and by Escape', (_, draw) => {
  const close = vi.fn();
  render(draw(close));
  fireEvent.click(screen.getByText('inside'));
  expect(close).not.toHaveBeenCalled();
  fireEvent.click(screen.getByTestId('backdrop'));
  expect(close).toHaveBeenCalledTimes(1);
  fireEvent.keyDown(document, { key: 'Escape' });
  expect(close).toHaveBeenCalledTimes(2);
});
