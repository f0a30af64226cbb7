import { act, screen } from '@testing-library/react';
import { Linking } from 'react-native';
import { expect, test, vi } from 'vitest';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { WebFrameProps } from '@/platform/WebFrameProps';
import { renderScreen } from '@/testing/render';
import { CommonWebViewScreen } from './CommonWebViewScreen';

let follow: WebFrameProps['onMove'];
vi.mock('@/platform/WebFrame', () => ({
  WebFrame({ onMove }: WebFrameProps) {
    follow = onMove;
    return null;
  },
}));

test("somebody else's page stands under its host, the shop's under the shop's sign", async () => {
  await renderScreen(CommonWebViewScreen, { params: { navigationUrl: 'https://other.example/ae/en/x' } });
  const head = () => [
    screen.queryByText('other.example') !== null,
    screen.queryByTestId('iConceptLogo') !== null,
  ];
  expect(head()).toEqual([true, false]);
  act(() => follow?.(`${ConfigHelper.getHtmlDomainName()}/help`));
  expect(head()).toEqual([false, true]);
  act(() => follow?.('https://other.example/ae/en/x'));
  expect(head()).toEqual([true, false]);
});

test('a link to an app on Android opens that app', async () => {
  const opened = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await renderScreen(CommonWebViewScreen, { params: { navigationUrl: 'https://other.example' } });
  act(() => follow?.('intent://pay/7?a=b#Intent;scheme=bank;package=example.bank;end'));
  expect(opened.mock.calls).toEqual([['bank://pay/7?a=b']]);
});
