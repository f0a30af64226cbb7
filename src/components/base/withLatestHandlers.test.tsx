import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { Touchable, type TouchableProps } from '../button/Touchable';
import { withLatestHandlers } from './withLatestHandlers';

test('a new handler is used without rendering again, and a new style is rendered', () => {
  const drawn = vi.fn();
  const Control = withLatestHandlers((props: TouchableProps) => {
    drawn();
    return <Touchable {...props} />;
  });
  const pressed: string[] = [];
  const control = (name: string, width = 10) => (
    <Control testID="control" style={[{ width }]} onPress={() => pressed.push(name)} />
  );

  const { rerender } = render(control('first'));
  rerender(control('second'));
  expect(drawn).toHaveBeenCalledTimes(1);
  fireEvent.click(screen.getByTestId('control'));
  expect(pressed).toEqual(['second']);

  rerender(control('second', 20));
  expect(drawn).toHaveBeenCalledTimes(2);
});
