import { ConfigHelper } from '@/config/ConfigHelper';
import { MonetateAppAction } from './MonetateJson';
import { MonetateMetadata } from './MonetateMetadata';
import { any, flag, model, one } from './model';

/*
 * What the personalisation engine decided for a page. A new one holds what goes without a decision; the
 * recommendation watcher then sets what an experience says.
 */

const button = () =>
  one(() => MonetateMetadata)
    .orNothing()
    .withSetter();

export class CartPageMonetateExperienceDetails extends model('CartPageMonetateExperienceDetails', {
  checkout: button(),
  conceptLogoVisible: any<boolean>(() => ConfigHelper.shouldShowConceptLogosInCartFlow()).withSetter(),
  isPreviousOrderDeliveryModeEnabled: flag().withSetter(),
  freeShippingCartDetails: one(() => MonetateAppAction)
    .orNothing()
    .withSetter(),
}) {}

export class AddressPageMonetateExperienceDetails extends model('AddressPageMonetateExperienceDetails', {
  simplifiedAreaSelector: flag().withSetter(),
  addressLine2: flag().withSetter(),
  landmark: flag().withSetter(),
  ksaNationalAddressEnabled: flag(true).withSetter(),
  allowLocationSelectionMap: flag().withSetter(),
}) {}

export class PaymentAddCardMonetateExperienceDetails extends model(
  'PaymentAddCardMonetateExperienceDetails',
  { isNewAddCardFlow: flag().withSetter() },
) {}

/** Spelled as the watcher and the payment screen know it. */
export class PaymentPageMonetateExperinceDetails extends model('PaymentPageMonetateExperinceDetails', {
  submit: button(),
  submitCOD: button(),
  buyNow: button(),
  buyNowCOD: button(),
  isTabbyEnabled: flag(true).withSetter(),
  isEmailConsentEnabled: flag().key('isEmailConsent').withSetter(),
}) {}
