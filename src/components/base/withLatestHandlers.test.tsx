import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { Touchable, type TouchableProps } from '../button/Touchable';
import { withLatestHandlers } from './withLatestHandlers';

test('a new handler is used without rendering again, and a new style is rendered', () => {
  const onDraw = vi.fn();
  const Control = withLatestHandlers((props: TouchableProps) => {
    onDraw();
    return <Touchable {...props} />;
  });
  const pressed: string[] = [];
  const control = (name: string, width = 10) => (
    <Control testID="control" style={[{ width }]} onPress={() => pressed.push(name)} />
  );

  const { rerender } = render(control('first'));
  rerender(control('second'));
  expect(onDraw).toHaveBeenCalledTimes(1);
  fireEvent.click(screen.getByTestId('control'));
  expect(pressed).toEqual(['second']);

  rerender(control('second', 20));
  expect(onDraw).toHaveBeenCalledTimes(2);
});
