import { expect, test } from 'vitest';
import { sendThrough } from '@/api/ApiClient';
import { cartCodes } from '@/features/cart/codes/cartCodes';
import { till } from '@/features/payment/till';
import { AuthGateway } from '@/features/session/services/AuthGateway';
import { LocaleService } from '@/i18n/LocaleService';
import { sendCartHome } from '@/testing/checkout';
import { phone } from '@/testing/phone';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';

const { email, password, country } = shoppers.kuwaiti;

test('why a code for free delivery is not taken is told by where it is entered', async () => {
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthGateway.enter(await AuthGateway.password(email, password));
  await sendCartHome(email);
  await till.load();
  const refusal = { globalErrors: [{ code: 'cart.addCode.freeDeliveryNotApplied' }] };
  sendThrough(async (input, init) => {
    const request = new Request(input, init);
    const isCode = request.method !== 'GET' && /offer/i.test(request.url);
    return isCode ? Response.json(refusal, { status: 400 }) : sandbox.fetch(request);
  });
  await expect(cartCodes.addCode('FREESHIP')).rejects.toThrow(/enter it when you pay/);
  await expect(till.addCode('FREESHIP')).rejects.toThrow(/does not cover the delivery/);
});
