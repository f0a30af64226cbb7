import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { expect, test } from 'vitest';
import { readOrder } from '@/features/orders/services/readOrder';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import { Address } from '@/models/Address';
import { readModel } from '@/models/model';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { orderWithVase, pastOrders } from '@/testing/orders';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { accountOf, cast } from '@/testing/shoppers';
import { PickUpAddressStep } from './PickUpAddressStep';

/**
 * The backend decides which country's account is used.
 */
const shopper = cast[isHybris ? 'ae' : 'kw'].layla;

async function signIn(): Promise<void> {
  // The country comes first, so that the phone begins and the shopper signs in under the country
  // of the account.
  await LocaleService.setLocale({ country: shopper.country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(shopper.email, shopper.password));
}

const added = readModel(Address, { id: 'new', addressLine1: 'Office 7' });

/**
 * The step doesn't keep the choice itself, so this parent has to store it and hand it back.
 */
function Step({ deliveryAddress }: { deliveryAddress?: Address }) {
  const [address, setAddress] = useState<Address>();
  return (
    <>
      <output data-testid="chosen">{address?.id}</output>
      <PickUpAddressStep
        address={address}
        deliveryAddress={deliveryAddress}
        onChoose={setAddress}
        isIncomplete={false}
        onSheetClose={() => undefined}
      />
    </>
  );
}

/**
 * Hands over the address and goes back without saving it to the account, so the step has to select
 * an address that it got from the callback alone.
 */
function Form() {
  const { onCallback } = useParams<'orderDetailsAddNewAddressScreen'>();
  const { goBack } = useAppNavigation();
  const save = () => {
    onCallback?.(added);
    goBack();
  };
  return <button type="button" data-testid="save" onClick={save} />;
}

test('an order is collected where it was delivered, unless the shopper chooses another address', async () => {
  await signIn();
  // Where the account has several addresses, the last one differs from the first, on which the
  // step falls back.
  const address = accountOf(shopper).addresses.at(-1)!;
  const number = orderWithVase(shopper.email, { delivery: { address } });
  // The raw order goes through readOrder, because the step compares address lines and not IDs:
  // they must survive the reading unchanged to match the account.
  const { json } = (await pastOrders(shopper.email)).find(({ order }) => order.number === number)!;
  const { deliveryAddress } = readOrder(json);
  await renderScreen(() => <Step deliveryAddress={deliveryAddress} />, { store: phone.store });
  await waitFor(() => expect(screen.getByTestId('chosen').textContent).toBe(address.id));
});

test('an address added for the pick-up is chosen instead of the default one', async () => {
  await signIn();
  await renderScreen(Step, {
    store: phone.store,
    others: { orderDetailsAddNewAddressScreen: Form },
  });
  // The automatic choice has to be made first. Otherwise the new address would merely fill an
  // empty choice, and the test wouldn't show that it replaces one.
  await waitFor(() => expect(screen.getByTestId('chosen').textContent).not.toBe(''));
  await act(async () => void fireEvent.click(screen.getByTestId('btnAddAddress')));
  await act(async () => void fireEvent.click(await screen.findByTestId('save')));
  expect(screen.getByTestId('chosen').textContent).toBe('new');
});
