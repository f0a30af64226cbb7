const cannotPlaceOrder = "We're sorry, we can't place this order right now. Please try again.";
const soldOut =
  'A few of your products are out of stock. Please remove them now from your basket and continue.';

const notNow = (brand: string) =>
  `We're sorry, we're unable to deliver your ${brand} products at the moment. Check back later or continue shopping our other brands`;
const notToAddress = (brands: string) =>
  `We're sorry, we're unable to deliver your ${brands} products to this address. Please select a different shipping address or continue shopping our other brands.`;
const notTheseToAddress = (brands: string) =>
  `We're sorry, we're unable to deliver the ${brands} products below. Please remove these products or select a different shipping address to continue.`;
const removeThem = (brands: string) =>
  `We're sorry, we're unable to deliver your ${brands} products at the moment. Please remove them from your basket and proceed to checkout.`;

const invalidPromoCode = "We're sorry, this promo code is invalid. Please try again.";
const numberInUse = 'This number is already in use. Please try a different number.';
const paymentFailed =
  'Sorry, your payment attempt has failed. Please try a different card or payment method.';

const giftCardExpired = 'This Gift Card has expired. Please try a different card.';
const giftCardOff = 'This Gift Card is no longer active. Please try a different card.';
const giftCardNotActivated = 'This Gift Card has not been activated yet. Please try a different card.';
const giftCardNotFound = 'We could not find this Gift Card. Please check the number and try again.';
const giftCardNotAccepted = 'This Gift Card cannot be used here. Please try a different card.';
const giftCardNotRedeemed = 'We are unable to redeem your Gift Card.';
const giftCardInvalid = 'The Gift Card number or PIN is incorrect. Please check them and try again.';
const giftCardOnce = 'This Gift Card can be used only once.';
const giftCardBlocked = 'This Gift Card is temporarily blocked. Please try again later.';
const giftCardApplied = 'This Gift Card has already been applied to your basket.';
const giftCardAmount = 'Please enter a valid Gift Card amount.';
const giftCardLimit = 'You cannot use more Gift Cards for this order.';

/** Texts for the back ends' codes. With an empty text, the screen shows its own. */
export const en = {
  InternalServerError: 'Oops, something went wrong. Please try again later.',
  'cart.entries.missing': 'Your basket is empty. Please add a product to continue.',
  'cart.calculation.error': "We're sorry, we couldn't work out your total. Please try again.",
  'cart.generic.global.error': cannotPlaceOrder,
  'cart.generic.checkout.global.error': soldOut,
  'reservation.failure.code': soldOut,
  'cart.validation.failed': '',
  'checkout.placeOrder.failed': cannotPlaceOrder,
  'place.order.error.msg.generic': cannotPlaceOrder,

  'cart.delivery.address.missing': 'Please select a delivery address to continue.',
  'cart.delivery.mode.missing': 'Please select a delivery method to continue.',
  'No slot is available': notNow('Dovrin'),
  'varnel.dovrin.delivery.error.message': 'Delivery is not available in the selected Area.',
  'varnel.tillo.delivery.error.message': `${notNow('Tillo')}.`,
  'varnel.tillo.delivery.items.remove.error.message': removeThem('Tillo'),
  'varnel.tillo.delivery.restricted.slot.error.message': `${notNow('Tillo')}.`,
  'varnel.common.delivery.error.message': removeThem('Dovrin and Tillo'),
  'varnel.korvi.delivery.error.message': `${notNow('Korvi')}.`,
  'varnel.korvi.dovrin.nonGdms.delivery.error.message': notTheseToAddress('Korvi and Dovrin'),
  'varnel.tillo.korvi.dovrin.nonGdms.delivery.error.message': notTheseToAddress('Tillo, Korvi and Dovrin'),
  'varnel.tillo.korvi.nonGdms.delivery.error.message': notTheseToAddress('Tillo and Korvi'),
  'varnel.tillo.dovrin.nonGdms.delivery.error.message': notTheseToAddress('Tillo and Dovrin'),
  'varnel.korvi.dovrin.delivery.error.message': notToAddress('Korvi and Dovrin'),
  'varnel.tillo.korvi.dovrin.delivery.error.message': notToAddress('Tillo, Korvi and Dovrin'),
  'varnel.tillo.korvi.delivery.error.message': notToAddress('Tillo and Korvi'),
  'varnel.tillo.dovrin.delivery.error.message': notToAddress('Tillo and Dovrin'),
  'varnel.dovrin.delivery.items.remove.error.message': removeThem('Dovrin'),
  'varnel.dovrin.delivery.restricted.slot.error.message': notNow('Dovrin'),
  'varnel.korvi.delivery.restricted.slot.error.message': notNow('Korvi'),
  'gdms.slot.notavailable.error.message':
    "The delivery slot you've chosen is no longer available. Please select a new delivery date and time.",
  'varnel.korvi.delivery.items.remove.error.message': removeThem('Korvi'),
  'varnelshops.delivery.not.available':
    'Sorry, a few products are not available in your location. Please try a different location.',

  'clickcollect.cart.ineligible':
    "We're sorry, Click & Collect is not available for the products in your basket.",
  'clickcollect.pos.invalid.ineligible':
    "We're sorry, this store cannot take your order. Please select a different store.",
  'clickcollect.pos.invalid': 'Please select a store for Click & Collect.',
  'clickcollect.invalid.input': 'Please check your Click & Collect details and try again.',
  'clickcollect.invalid.payment.mode':
    "We're sorry, Cash on Delivery is not available for Click & Collect. Please use your Credit or Debit Card to pay for your order.",

  'qrt.voucher.limit.exceeded': "You've reached the maximum limit for redeeming vouchers.",
  'duplicate.voucher.code': "We're sorry, you've already used a voucher.",
  'varnel.basket.validation.cart.voucher.expired':
    'We are sorry, this voucher is invalid. Please remove it to continue.',
  NO_OFFERS_MATCH: invalidPromoCode,
  NO_OFFER_CODES_MATCH: invalidPromoCode,
  QRTCreditAccountNotFoundException: 'Invalid voucher code',
  'cart.addCode.noAdjustmentsApplied': 'Voucher is not valid for these cart items.',
  APPLY_ON_PAYMENT_PAGE: 'This code frees you from delivery charges. Please enter it when you pay.',
  FREESHIPPING_THRESHOLD_MET: 'Your delivery is free already. Keep this code for another order.',
  INVALID_ITEMS: 'This code does not cover the delivery of these items.',
  'cart.voucher.expired': 'The applied voucher is expired, got to basket page and remove your voucher.',
  'voucher.not.found': invalidPromoCode,
  'voucher.apply.limit.exceeded': 'You have exceed the number of vouchers limit for an order.',
  'voucher.cannot.be.redeemed': 'Voucher cannot be redeemed',
  VoucherOperationError: "We're sorry, this promo code is invalid. Please try again",
  // The platform's name is appended.
  QRTPlatformException: "We're sorry, this promo / voucher code is not valid for platform ",

  NO_STORE_CREDIT_ACCOUNT_MATCH: 'Credit account not found',
  NO_STORE_CREDIT_ACCOUNT_FOR_VIRTUAL_CART: 'Not applicable on this order',
  'text.payment.error.cod.optiob.exceed.threshold':
    'Your order total is above the limit for Cash on Delivery. Please select a different payment method.',
  'fastpay.codExceededThresholdPrice':
    'Oops. FastPay is not possible because you have exceeded your Cash on Delivery order limit of AED 250. To complete your order, use the Add to Basket button and checkout. You can also change your FastPay preference to Credit or Debit Cards and complete your order.',
  'payment.mode.not.supported':
    "We're sorry! Please select a different payment mode as the current selection is not supported for your pincode.",
  'fastpay.cvv.notfound': 'Please enter the CVV of your card to pay with FastPay.',
  'fastpay.fastpay_ineligible':
    'FastPay is not available for this product. Please add it to your basket to buy it.',
  'fastpay.freebundle.promotion.error':
    'FastPay is not available for products with a free gift. Please add it to your basket to buy it.',
  'pdp.fastpay.order.error.general': "We're sorry, your FastPay order did not go through. Please try again.",
  'billingAddress.not.found': 'Please enter a billing address to continue.',
  'billingAddress.region.not.found': 'Please select the region of your billing address.',
  'billingAddress.country.not.found': 'Please select the country of your billing address.',
  'payment.availability.missing': 'No payment method is available for this order right now.',
  'cart.paymentinfo.missing': 'Please enter your payment details to continue.',
  'cart.paymentmode.missing': 'Please select a payment method to continue.',
  'checkout.error.authorization.failed': paymentFailed,
  'fastpay.system.error': 'FastPay is not available right now. Please try again later.',
  'get.billing.details.error': "We're sorry, we couldn't load your payment details. Please try again.",
  QRTNoBalanceException: 'Insufficient balance',
  'checkout.error.invalid.sadadolp': 'This SADAD account is invalid. Please check it and try again.',
  'checkout.error.invalid.sadad.otp': 'The SADAD code is incorrect. Please try again.',
  'checkout.error.sadad.insufficient.funds':
    'Your SADAD account does not have enough funds. Please select a different payment method.',
  'checkout.error.purchase.failed': 'Sorry, your payment did not go through. Please try again.',

  'loyalty.global.error': 'Error while creating Ovanti Account',
  'loyalty.partner.unreachable':
    'Uh oh, we are unable to connect to Ovanti. Please try again after a few minutes. Sorry!',
  'loyalty.not.enough.points': '',
  'loyalty.redeem.failed': '',
  'loyalty.card.is.not.ok.to.redeem': '',
  'loyalty.minimum.points.to.redeem': '',
  'loyalty.verification.otp.invalid': 'The code is incorrect. Please try again.',
  'loyalty.server.shutdown.orderplace':
    'Oops! We cannot redeem your points at this moment because of some technical problem.',

  'qrt.giftcard.redeem.failed': giftCardNotRedeemed,
  'qrt.giftcard.card.expired': giftCardExpired,
  'qrt.giftcard.card.state.deactivate': giftCardOff,
  'qrt.giftcard.card.not.activated': giftCardNotActivated,
  'qrt.giftcard.card.not.found': giftCardNotFound,
  'qrt.giftcard.card.program.group.not.exists': giftCardNotAccepted,
  'qrt.giftcard.amount.less.min.load.amount': 'This amount is below the least that a Gift Card can hold.',
  'qrt.giftcard.amount.more.max.load.amount': 'This amount is above the most that a Gift Card can hold.',
  'qrt.giftcard.invalid.amount.format': giftCardAmount,
  'qrt.giftcard.card.already.active': 'This Gift Card is already active.',
  'qrt.giftcard.invalid.claim.code': 'This claim code is invalid. Please check it and try again.',
  'qrt.giftcard.redeem.amount.more.bill.amount': 'The Gift Card amount is more than your total bill.',
  'qrt.giftcard.incorrect.bill.amount': 'Your total bill has changed. Please apply your Gift Card again.',
  'qrt.giftcard.amount.less.min.redeem.amount':
    'Value of your Gift Card is less than your total bill.  You can pay the remaining amount with any other payment method.',
  'qrt.giftcard.amount.more.max.redeem.amount':
    'This amount is more than you can redeem from a Gift Card at once.',
  'qrt.giftcard.insufficient.balance': 'Your Gift Card does not have enough balance.',
  'invalid.giftcard.amount': giftCardAmount,
  'qrt.giftcard.amount.cancel.more.original.transaction.amount':
    'The amount to cancel is more than was paid with this Gift Card.',
  'qrt.giftcard.cancel.all.transactions.before.issue.transaction':
    'This Gift Card has been used. Its payments must be cancelled first.',
  'qrt.giftcard.card.already.deactivated': 'This Gift Card has already been deactivated.',
  'qrt.giftcard.success': 'Your Gift Card has been applied.',
  'qrt.giftcard.unsuccessful': 'Oops! something went wrong! Please try again later.',
  'qrt.giftcard.client.server.error': 'Gift Cards are not available right now. Please try again later.',
  'qrt.giftcard.invalid.input': giftCardInvalid,
  'invalid.giftcard.details': giftCardInvalid,
  'qrt.giftcard.exceed.attempts': 'Too many attempts. Please try again later.',
  'qrt.giftcard.cannot.cancel.input.mismatch': 'These details do not match the Gift Card payment.',
  'qrt.giftcard.cancel.amount.incorrect': 'The amount to cancel is incorrect.',
  'qrt.giftcard.apply.limit.exceed': giftCardLimit,
  'giftcard.usage.limit.exceeded': giftCardLimit,
  'qrt.giftcard.card.deactivated': giftCardOff,
  'qrt.giftcard.already.applied': giftCardApplied,
  'giftcard.already.applied': giftCardApplied,
  'qrt.giftcard.card.program.group.not.supported': giftCardNotAccepted,
  'qrt.giftcard.one.time.redemption': giftCardOnce,
  'qrt.giftcard.merchant.not.authorized': giftCardNotAccepted,
  'qrt.giftcard.client.handshake.field.empty':
    'We are unable to reach to the Gift Card Provider. Please try again later.',
  'qrt.giftcard.card.temporary.blocked': giftCardBlocked,
  'varnel.basket.validation.qrt.giftcard.redeem.failed': giftCardNotRedeemed,
  'varnel.basket.validation.qrt.giftcard.card.expired': giftCardExpired,
  'varnel.basket.validation.qrt.giftcard.card.state.deactivate': giftCardOff,
  'varnel.basket.validation.qrt.giftcard.card.not.activated': giftCardNotActivated,
  'varnel.basket.validation.qrt.giftcard.card.program.group.not.exists': giftCardNotAccepted,
  'varnel.basket.validation.qrt.giftcard.card.not.found': giftCardNotFound,
  'varnel.basket.validation.qrt.giftcard.invalid.input': giftCardInvalid,
  'varnel.basket.validation.qrt.giftcard.card.temporary.blocked': giftCardBlocked,
  'varnel.basket.validation.qrt.giftcard.client.handshake.field.empty':
    'We are unable to reach the Gift Card Provider. Please try again later.',
  'varnel.basket.validation.qrt.giftcard.unsuccessful': giftCardNotRedeemed,
  'varnel.basket.validation.qrt.giftcard.card.deactivated': giftCardOff,
  'varnel.basket.validation.qrt.giftcard.card.program.group.not.supported': giftCardNotAccepted,
  'varnel.basket.validation.qrt.giftcard.one.time.redemption': giftCardOnce,
  'varnel.basket.validation.qrt.giftcard.merchant.not.authorized': giftCardNotAccepted,
  'qrt.giftcard.cannot.apply': 'Gift Cards cannot be used for the products in your basket.',
  'qrt.giftcard.currency.not.supported': 'This Gift Card was issued in a different currency.',

  DuplicateUidError: 'An account with this email address already exists.',
  'mobile.number.already.used.message': numberInUse,
  ValidationError: numberInUse,

  'product.threshold.error.msg': 'You have reached the limit for one of the products in your basket.',
  'product.outofstock.error.msg':
    'Some of the products in the basket has gone Out Of Stock. Please remove to proceed with checkout',
  'product.lowstock.error.msg':
    'We have fewer of some products than you asked for. Please change the quantity to continue.',
  'product.discontinued.error.msg':
    'Some of the products in your basket are no longer sold. Please remove them to continue.',
  'pdp.product.notfound': "We're sorry, this product is no longer available.",
  InsufficientStockError: 'Stock not available try again later.',
  'product.minimum.price.display': 'Your basket total is too low to place an order.',
  'sku.limit.exceeded': 'Maxmimum limit reached for this product.',
  'addon.limit.exceeded': 'You cannot add more of this service.',
  'different.addon.not.allowed': 'Only one kind of this service can be added to a product.',
  'cartItem.configError.noVariantFound': 'Selected item is out of stock.',
  NO_VARIANT_FOUND: 'Selected item is out of stock.',
  INVENTORY_UNAVAILABLE: 'Item is out of stock.',
};
