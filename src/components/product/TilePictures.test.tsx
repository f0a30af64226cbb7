import { act, render, screen } from '@testing-library/react';
import { type Ref, useImperativeHandle } from 'react';
import type { ScrollViewProps } from 'react-native';
import { expect, test, vi } from 'vitest';
import { renderScreen } from '@/testing/render';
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

test('a tile moves by itself to hint at more pictures, and only once', async () => {
  const drawn = () => screen.getByTestId('tilePictures').querySelectorAll('img').length;
  const tile = (index: number) => () => (
    <TilePictures pictures={['a.jpg', 'b.jpg', 'c.jpg']} width={100} height={100} index={index} />
  );
  const open = async (index: number) => {
    const { unmount } = await renderScreen(tile(index));
    expect(drawn()).toBe(1);
    return unmount;
  };
  const seconds = (count: number) => new Promise((resolve) => setTimeout(resolve, count * 1000));
  const leave = await open(1);
  await vi.waitFor(() => expect(drawn()).toBe(2), { timeout: 2000 });
  await seconds(1.1);
  leave();
  await open(1);
  await seconds(1.3);
  expect(drawn()).toBe(1);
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
