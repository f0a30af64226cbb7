import { act, fireEvent, screen } from '@testing-library/react';
import { useLayoutEffect } from 'react';
import { createRoot } from 'react-dom/client';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { expect, test, vi } from 'vitest';
import { NetworkStatusListener } from '@/api/NetworkStatusListener';
import type { ScreenKey } from '@/navigation/ScreenKey';
import { renderScreen, startStore, useTestParams } from '@/testing/render';
import { LazyScreen, loadScreen } from './LazyScreen';

const load = vi.hoisted(() => vi.fn());
vi.mock('./screens', async (actual) => ({
  ...(await actual<object>()),
  screens: { HomeScreen: load, SearchScreen: load, BlankScreen: load },
}));

const Content = () => <Text>content</Text>;

function AfterDrawing({ onDrawn }: { onDrawn: () => void }) {
  useLayoutEffect(onDrawn);
  return null;
}

function Phone() {
  const { screenKey } = useTestParams<{ screenKey: ScreenKey }>();
  return (
    <>
      <NetworkStatusListener />
      <LazyScreen screen={screenKey!} />
    </>
  );
}

function connect(isConnected: boolean): void {
  vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(isConnected);
  act(() => void window.dispatchEvent(new Event(isConnected ? 'online' : 'offline')));
}

test.each<[string, ScreenKey, () => void]>([
  ['after a press on "Retry"', 'HomeScreen', () => fireEvent.click(screen.getByText('Retry'))],
  ['when the connection is back', 'SearchScreen', () => connect(true)],
])('a screen’s code that failed to load is loaded again %s, and then never again', async (_, key, again) => {
  load.mockReset();
  load.mockRejectedValueOnce(new Error('offline'));
  load.mockResolvedValue({ [key]: Content });
  connect(false);

  const { unmount } = await renderScreen(Phone, { params: { screenKey: key } });
  await screen.findByText(/You are offline/);
  // The page listens for the connection only once it has been drawn.
  await act(async () => {});
  again();
  expect(await screen.findByText('content')).toBeTruthy();

  unmount();
  await renderScreen(Phone, { params: { screenKey: key } });
  expect(screen.getByText('content')).toBeTruthy();
  expect(load).toHaveBeenCalledTimes(2);
});

test('code that arrives during the first rendering of its screen is shown', async () => {
  let arrive = () => {};
  load.mockReset();
  load.mockReturnValue(
    new Promise((resolve) => {
      arrive = () => resolve({ BlankScreen: Content });
    }),
  );
  loadScreen('BlankScreen');

  // Effects run a while after the drawing, as on a busy phone.
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', false);
  const place = document.body.appendChild(document.createElement('div'));
  const root = createRoot(place);
  root.render(
    <Provider store={startStore()}>
      <LazyScreen screen="BlankScreen" />
      <AfterDrawing onDrawn={() => arrive()} />
    </Provider>,
  );
  await vi.waitFor(() => expect(place.textContent).toBe('content'));
  root.unmount();
  vi.unstubAllGlobals();
});
