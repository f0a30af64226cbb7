import { fireEvent, render } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { I18nService } from '@/i18n/I18nService';
import { LazyScreen } from './LazyScreen';

const load = vi.hoisted(() => vi.fn());
vi.mock('./screens', () => ({ screens: { HomeScreen: load } }));

const HomeScreen = () => <Text>home</Text>;

test('a screen whose code did not arrive is asked for again, and only once when it did', async () => {
  await I18nService.init();
  load.mockRejectedValueOnce(new Error('offline'));
  load.mockResolvedValue({ HomeScreen });

  const view = render(<LazyScreen screen="HomeScreen" />);
  fireEvent.click(await view.findByText('Retry'));
  expect(await view.findByText('home')).toBeTruthy();

  view.unmount();
  expect(render(<LazyScreen screen="HomeScreen" />).getByText('home')).toBeTruthy();
  expect(load).toHaveBeenCalledTimes(2);
});
