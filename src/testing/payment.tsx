import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect } from 'vitest';
import { GiftCardService } from '@/features/giftCards/services/GiftCardService';
import { GiftCardActions } from '@/features/giftCards/state/GiftCardActions';
import { CheckoutService } from '@/features/payment/checkout/CheckoutService';
import type { PaymentParams } from '@/features/payment/PaymentParams';
import { AddCardScreen } from '@/features/payment/screens/AddCardScreen';
import { PaymentScreen } from '@/features/payment/screens/PaymentScreen';
import { NavigationService } from '@/navigation/NavigationService';
import { isHybris } from '@/root';
import { hybrisCode, special } from './catalogue';
import { phone } from './phone';
import { renderScreen } from './render';

export const press = (testId: string | RegExp) => fireEvent.click(screen.getAllByTestId(testId)[0]);

/** Waits until the order can be placed. */
export async function readyToPay(): Promise<void> {
  await waitFor(() =>
    expect(screen.getByTestId(/^btn(PlaceYourOrder|ApplePay)$/).hasAttribute('aria-disabled')).toBe(false),
  );
  // Buttons accept presses a moment after they are drawn.
  await act(async () => {});
}

/** Opens the payment step over the basket. */
export async function openPayment(params?: Partial<PaymentParams>): Promise<void> {
  if (isHybris) {
    // The delivery step ends with the cart as the back end has it, and forgets what was typed for an earlier one.
    await CheckoutService.loadAndRepriceCheckout();
    await CheckoutService.reloadAndRepriceCart();
  }
  await renderScreen(() => <output data-testid="basket" />, {
    store: phone.store,
    others: {
      payment: PaymentScreen,
      addCardPaymentOptions: AddCardScreen,
      home: () => null,
      shipping: () => <output data-testid="delivery" />,
      giftCardListScreen: () => <output data-testid="giftCards" />,
      orderConfirmation: () => <output data-testid="confirmation" />,
    },
  });
  NavigationService.navigationToScreen('payment', params);
  await readyToPay();
}

export const type = (field: string, value: string) =>
  fireEvent.change(screen.getByTestId(field), { target: { value } });

export function typeCard(number: string): void {
  type('txtCardHolderName', 'Basel Omari');
  type('txtExpiryDate', '12/39');
  type('txtCardCvv', '120');
  type('txtCardNumber', number);
}

/** Pays with the selected card. Its security code decides the outcome. */
export async function payWith(cvv: string, outcome: string): Promise<void> {
  type('txtCvv', cvv);
  press('btnPlaceYourOrder');
  await screen.findByTestId(outcome);
  if (outcome !== 'confirmation') await readyToPay();
}

/** Chooses a gift card, and opens its cart for payment. */
export async function beginGiftCardPayment(): Promise<void> {
  const { cartId } = await GiftCardService.createCart();
  const [{ id, skus }] = special.giftCard.colours;
  const [productCode, skinCode] = [skus[0].sku, id].map((code) =>
    isHybris ? hybrisCode(special.giftCard, code) : code,
  );
  phone.store.dispatch(GiftCardActions.productChosen(await GiftCardService.loadGiftCard(skinCode)));
  const receiver = { recipientName: 'Mona', recipientEmail: 'mona@example.com', message: '' };
  await GiftCardService.addGiftCard(cartId, { productCode, skinCode, ...receiver });
  const sender = { customerName: 'Salma Habib', email: 'salma@example.com', mobileNumber: '507654321' };
  await GiftCardService.beginPayment(cartId, sender, () => false);
}
