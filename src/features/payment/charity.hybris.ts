import { ConfigHelper } from '@/config/ConfigHelper';
import { BillingRepository } from '@/features/cart/hybris/BillingRepository';
import { callFor, paidIds } from '@/features/cart/hybris/currentCart';
import { changeCart } from '@/features/cart/services/changeCart';
import { CartActions } from '@/features/cart/state/CartActions';
import { StoreProviderService } from '@/store/StoreProviderService';
import type { CharityApi, CharityDonation } from './CharityDonation';
import { CheckoutGateway } from './CheckoutGateway.hybris';
import { donationIn } from './donationIn';

const store = () => StoreProviderService.getStore();

const read = async () =>
  (await BillingRepository.getCharity(
    await callFor({}, { fields: 'DEFAULT' }),
  )) as unknown as CharityDonation;

async function give({ pk }: CharityDonation, price: number): Promise<void> {
  const ids = (await paidIds()) ?? {};
  const data = { partnerPk: pk, price, isSelected: price > 0, cartId: ids.cartId || ids.guid };
  const { cart } = await BillingRepository.donate(await callFor({}, { fields: 'DEFAULT' }, data));
  store().dispatch(CartActions.donationChanged(cart));
}

const change = (send: () => Promise<void>): Promise<void> =>
  changeCart({ name: 'updateCharityDonation', unknownReason: 'common:genericError', send });

/** Shops that collect for a charity. */
export const charity: CharityApi | undefined = {
  get: async () => {
    if (!ConfigHelper.getCharityEnableStatus()) throw new Error('Nobody is collected for');
    return read();
  },
  donate: (partner, price) => change(() => give(partner, price)),
  withdraw: () =>
    change(async () => {
      if (donationIn(CheckoutGateway.read(store().getState())) > 0) await give(await read(), 0);
    }),
};
