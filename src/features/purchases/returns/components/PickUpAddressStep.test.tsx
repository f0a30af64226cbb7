import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { expect, test } from 'vitest';
import type { NewAddressParams } from '@/features/address/screens/NewAddressScreen';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import { Address } from '@/models/Address';
import { readModel } from '@/models/model';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { shoppers } from '@/testing/shoppers';
import { PickUpAddressStep } from './PickUpAddressStep';

const added = readModel(Address, { id: 'new', addressLine1: 'Office 7' });

function Step() {
  const [address, setAddress] = useState<Address>();
  return (
    <>
      <output data-testid="chosen">{address?.id}</output>
      <PickUpAddressStep
        address={address}
        onChoose={setAddress}
        isIncomplete={false}
        onSheetClose={() => undefined}
      />
    </>
  );
}

function Form() {
  const { onCallback } = useParams<NewAddressParams>();
  const { goBack } = useAppNavigation();
  const save = () => {
    onCallback?.(added);
    goBack();
  };
  return <button type="button" data-testid="save" onClick={save} />;
}

test('an address added for the pick-up is chosen instead of the default one', async () => {
  const { email, password, country } = isHybris ? shoppers.layla : shoppers.kuwaiti;
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await renderScreen(Step, {
    store: phone.store,
    others: { orderDetailsAddNewAddressScreen: Form },
  });
  await waitFor(() => expect(screen.getByTestId('chosen').textContent).not.toBe(''));
  await act(async () => void fireEvent.click(screen.getByTestId('btnAddAddress')));
  await act(async () => void fireEvent.click(await screen.findByTestId('save')));
  expect(screen.getByTestId('chosen').textContent).toBe('new');
});
