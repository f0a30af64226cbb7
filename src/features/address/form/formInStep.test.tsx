import { act } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { type AddressFormState, addressFormMode, useAddressForm } from './useAddressForm';

beforeEach(async () => {
  await phone.begin();
  localStorage.clear();
});

const onAreaChange = vi.fn();
let state: AddressFormState;

function Step() {
  state = useAddressForm({
    mode: addressFormMode.checkoutInScreen,
    isMapEnabled: true,
    opensMap: true,
    onAreaChange,
  });
  return null;
}

test('the step around the form hears of the area in which the pin is', async () => {
  await renderScreen(Step, { store: phone.store });
  // Nobody knows yet where things are to go.
  await vi.waitFor(() => expect(state.opensMap).toBe(true));
  const pin = { latitude: 25.27, longitude: 55.31, formattedAddress: 'Deira, Dubai' };
  const names = { emirate: 'Dubai', emirateShortName: 'Dubai', area: 'Deira', areaShortName: 'Deira' };
  sandbox.shared.faults.push({ path: 'egions', times: 1, delay: 0, failure: 'error' });
  await act(() => state.takePin(pin, names));
  expect(onAreaChange).not.toHaveBeenCalled();
  // Nobody knows where it is: that is not the same as elsewhere.
  expect(state.isPinElsewhere).toBe(false);

  await act(() => state.takePin(pin, names));
  expect(state.opensMap).toBe(false);
  expect(onAreaChange).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ code: 'DXB03' }));
  await act(() => state.takePin(pin, names));
  expect(onAreaChange).toHaveBeenCalledOnce();
});
