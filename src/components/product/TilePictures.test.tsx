import { act, render, screen } from '@testing-library/react';
import { type Ref, useImperativeHandle } from 'react';
import type { ScrollViewProps } from 'react-native';
import { expect, test, vi } from 'vitest';
import { TilePictures } from './TilePictures';

const row = vi.hoisted(() => ({ props: {} as ScrollViewProps, scrollTo: vi.fn() }));
vi.mock('react-native', async (load) => ({
  ...(await load<object>()),
  ScrollView({ ref, ...props }: ScrollViewProps & { ref?: Ref<object> }) {
    row.props = props;
    useImperativeHandle(ref, () => ({ scrollTo: row.scrollTo }));
    return <div data-testid={props.testID}>{props.children}</div>;
  },
}));

test('a tile moves by itself to hint at more pictures, and only once', () => {
  vi.useFakeTimers();
  const countPictures = () => screen.getByTestId('tilePictures').querySelectorAll('img').length;
  for (const pictures of [2, 1]) {
    const { unmount } = render(
      <TilePictures pictures={['a.jpg', 'b.jpg', 'c.jpg']} width={100} height={100} index={1} />,
    );
    expect(countPictures()).toBe(1);
    act(() => vi.advanceTimersByTime(3000));
    expect(countPictures()).toBe(pictures);
    unmount();
  }
  vi.useRealTimers();
});

test('the second picture stays in view when the phone is unfolded', () => {
  const tile = (width: number) => (
    <TilePictures pictures={['a.jpg', 'b.jpg', 'c.jpg']} width={width} height={100} index={9} />
  );
  const { rerender } = render(tile(100));
  row.props.onContentSizeChange?.(300, 100);
  expect(row.scrollTo).not.toHaveBeenCalled();
  const nativeEvent = {
    contentOffset: { x: 100 },
    contentSize: { width: 300 },
    layoutMeasurement: { width: 100 },
  };
  act(() => row.props.onScroll?.({ nativeEvent } as never));
  rerender(tile(170));
  row.props.onContentSizeChange?.(510, 100);
  expect(row.scrollTo).toHaveBeenLastCalledWith({ x: 170, animated: false });
});
