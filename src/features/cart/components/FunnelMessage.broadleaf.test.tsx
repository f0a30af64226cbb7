import { expect, test } from 'vitest';
import { allQuiet } from '@/testing/allQuiet';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { FunnelMessage } from './FunnelMessage';

test('the message that the basket has loaded shows on the next pages, too', async () => {
  await phone.begin();
  sandbox.shared.settingsOf('broadleaf').switches.busySeason = 'on';
  const open = (page: 'basketPage' | 'shippingPage') =>
    renderScreen(() => <FunnelMessage page={page} />, { store: phone.store });
  const basket = await open('basketPage');
  await basket.findByText(/Many gifts/);
  basket.unmount();
  await (await open('shippingPage')).findByText(/Many gifts/);
  await allQuiet();
  expect(sandbox.shared.requests.filter(({ path }) => path.endsWith('/funnel-message'))).toHaveLength(1);
});
