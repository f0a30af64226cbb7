import { beforeEach, describe, expect, test, vi } from 'vitest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { readCustomerAddress } from '@/features/account/broadleaf/customerRecords';
import { rewriteAddress, valuesOf } from '@/features/address/form/AddressValues';
import { getCurrentCart } from '@/features/cart/broadleaf/cartInStore';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { wayCodes } from '@/features/orders/waysToPay';
import { FodelStation } from '@/features/storeLocator/models/FodelStation';
import { I18nService } from '@/i18n/I18nService';
import { readModel } from '@/models/model';
import { StoreModel } from '@/models/StoreModel';
import { special } from '@/testing/catalogue';
import { delivery } from '@/testing/delivery';
import { phone } from '@/testing/phone';
import { answerWith, reword, sandbox } from '@/testing/sandbox';
import { bodiesTo } from '@/testing/shop';
import type { DeliveryMode } from '../models/deliveryChoice';
import { type ChoiceSync, createChoiceSync } from '../step/createChoiceSync';
import { createChoiceWriter } from '../step/createChoiceWriter';
import { selectOfferedModes } from '../step/useDeliveryStep';
import { buildFulfillmentRequest } from './buildFulfillmentRequest';
import { pickOptionOrFallback } from './fulfillmentOptions';
import { readCartChoice, readCollectionPoint } from './readCartChoice';
import { resendDelivery } from './resendDelivery';
import type { FulfillmentInputs } from './selectFulfillmentInputs';

const country = ConfigHelper.getCountryCode() as 'kw';
const near = delivery.area(country, 'Z1');
const far = delivery.area(country, 'Z2');
const store = delivery.store(country);
const collector = { customerName: 'Layla Haddad', email: 'layla@shop.example', mobileNumber: '50012345' };

const addressIn = (area: typeof near, id: string, change = {}) =>
  readCustomerAddress({
    id,
    fullName: 'Layla Haddad',
    addressLine1: 'Street 1',
    regionAreaCode: area.code,
    regionAreaName: area.name.en,
    regionCode: area.region,
    stateProvinceRegion: 'Region',
    regionName: 'Region',
    phoneNumber: '50012345',
    emailAddress: 'layla@shop.example',
    ...change,
  });
const home = addressIn(near, 'a1');

const fulfillmentInputs: FulfillmentInputs = {
  options: [],
  stores: [readModel(StoreModel, delivery.recordOf(store))],
  stationOf: () => undefined,
  hasLargeItems: false,
  isVirtualCart: false,
  email: '',
  areaCode: near.code,
};

const onFailure = vi.fn();
let choiceSync: ChoiceSync;

const { cart } = delivery;
const failNext = (fault: object) =>
  sandbox.shared.faults.push({ path: 'fulfillment-groups', times: 1, delay: 0, failure: 'none', ...fault });

beforeEach(async () => {
  onFailure.mockClear();
  await phone.begin();
  await phone.settled(phone.add(phone.skuOf(special.standard)));
  choiceSync = createChoiceSync(
    { mode: 'home', slots: {} },
    createChoiceWriter(() => fulfillmentInputs),
    onFailure,
  );
});

test('a cart that takes no changes while its payment is awaited keeps the delivery that it has', async () => {
  const place = { regionName: 'Dubai', latitude: 25.07, longitude: 55.14 };
  const typedAddress = rewriteAddress(addressIn(near, '', place));
  await choiceSync.choose({ address: typedAddress });
  reword('"IN_PROCESS"', '"AWAITING_PAYMENT_RESULT"');
  answerWith('/fulfillment-groups/', { type: 'CART_NOT_IN_PROCESS' }, 409);
  await phone.read();
  expect(await choiceSync.choose({ address: typedAddress })).toBe(true);
  expect(await choiceSync.choose({ address: addressIn(far, '') })).toBe(false);
  expect(onFailure).toHaveBeenCalledExactlyOnceWith(I18nService.t('checkOut:basketIsOrdered'));
});

test('after a refused delivery, the basket shows what another phone has done with it', async () => {
  answerWith('/fulfillment-groups/', { type: 'FULFILLMENT_INVALID' }, 400);
  phone.removeElsewhere();
  await choiceSync.choose({ address: home });
  expect(phone.basket().entries).toEqual([]);
  reword('"IN_PROCESS"', '"SUBMITTED"');
  await choiceSync.choose({ address: home });
  expect(onFailure).toHaveBeenLastCalledWith(I18nService.t('checkOut:basketGone'));
});

test('after the refusal of a cart that is gone, the next one is delivered', async () => {
  const { code } = phone.basket();
  answerWith(`/cart/${code}`, { type: 'CartError', reason: 'notFound' }, 400);
  expect(await choiceSync.choose({ address: home })).toBe(false);
  expect(phone.basket().code).not.toBe(code);
});

test('a delivery time that somebody else has booked meanwhile is named as the reason', async () => {
  await phone.settled(phone.add(phone.skuOf(special.largeItem)));
  fulfillmentInputs.hasLargeItems = true;
  const { id, date, from: startTime, to: endTime } = delivery.slot(near.code);
  sandbox.shared.press('slots', id, 'take');
  await choiceSync.choose({ address: home, slots: { home: { id, date, startTime, endTime } } });
  fulfillmentInputs.hasLargeItems = false;
  expect(onFailure).toHaveBeenCalledWith(expect.stringContaining('no longer available'));
});

describe('the cart follows the choice', () => {
  test('five quick switches, the first answer late: cart, screen and payment have the last one', async () => {
    failNext({ delay: 150 });
    const modes: DeliveryMode[] = ['store', 'home', 'point', 'store', 'home'];
    for (const mode of modes)
      choiceSync.choose({ mode, address: home, storeCode: store.storeCode, collector });
    expect(await choiceSync.syncWithCart()).toBe(true);
    expect(choiceSync.get()).toMatchObject({ isChanging: false, choice: { mode: 'home' } });
    expect(cart()).toMatchObject({ mode: 'home', delivery: { address: { area: near.code } } });
    expect(getCurrentCart()?.fulfillmentGroups?.[0]).toMatchObject({
      type: 'SHIP',
      address: { postalCode: near.code },
    });
    expect(CartSelector.getCart(phone.store.getState())?.totalPrice.value).toBe(
      getCurrentCart()?.cartPricing?.total?.amount,
    );
  });

  test('a slow request for a price does not overwrite the choice made after it', async () => {
    failNext({ delay: 100 });
    choiceSync.choose({ address: undefined });
    await choiceSync.choose({ mode: 'store', storeCode: store.locationNumber, collector });
    expect(cart()).toMatchObject({ mode: 'store', delivery: { store: store.locationNumber } });
    expect(cart().recipient).toMatchObject({ name: 'Layla Haddad' });
  });

  test('a price that the shop works out only after its answer is read again', async () => {
    await choiceSync.choose({ address: home });
    const { cartPricing, actualCartTotal } = getCurrentCart()!;
    expect(cartPricing?.fulfillmentTotal?.amount).toBeGreaterThan(0);
    const { fetch } = sandbox;
    sandbox.fetch = async (request) => {
      const answer = await fetch(request);
      if (!request.url.includes('fulfillment-groups')) return answer;
      return Response.json({ ...(await answer.json()), cartPricing, actualCartTotal });
    };
    await choiceSync.choose({ mode: 'store', storeCode: store.storeCode, collector });
    expect(getCurrentCart()?.cartPricing?.fulfillmentTotal?.amount).toBe(0);
  });

  test('without an address, delivery is priced for the area', async () => {
    await choiceSync.choose({});
    expect(cart()).toMatchObject({ mode: 'home', area: near.code });
    expect(getCurrentCart()?.cartPricing?.fulfillmentTotal?.amount).toBeGreaterThan(0);
  });

  test.each([
    ['with reasons', 'are taken', { addressLine1: '' }],
    ['without reasons', 'are declined without a reason', {}],
  ])('a validation list %s is a refusal: nothing changes', async (_, changes, lack) => {
    await choiceSync.choose({ address: home });
    const before = structuredClone(cart().delivery);
    phone.switchTo('deliveryChanges', changes);
    expect(await choiceSync.choose({ address: addressIn(far, 'a2', lack) })).toBe(false);
    expect(onFailure).toHaveBeenCalledExactlyOnceWith(I18nService.t('common:validationFul'));
    expect(choiceSync.get().choice.address?.id).toBe('a1');
    expect(cart().delivery).toEqual(before);
  });

  test('a guest’s address is stored only in the cart, and is read from there as it was typed', async () => {
    const typed = addressIn(near, '', {
      addressLine2: 'Gulf Road',
      blockNumber: '6',
      landmark: '22015777',
      postalCodeCustom: '13521',
      shortNationalAddress: 'RNMA3450',
      addressType: 'Work',
    });
    await choiceSync.choose({ address: typed });
    const { address } = readCartChoice(getCurrentCart()!, []);
    const { latitude: _, postalCode: __, ...values } = valuesOf(typed);
    expect(valuesOf(address)).toMatchObject(values);
  });

  test.each(['home', 'store', 'point'] as const)(
    'a placeholder address sent to get a price (%s) is ignored when the step opens again',
    async (mode) => {
      expect(await choiceSync.choose({ mode })).toBe(true);
      const [group] = getCurrentCart()!.fulfillmentGroups!;
      expect(group.address).toMatchObject({ fullName: 'abc def' });
      expect(readCartChoice(getCurrentCart()!, [])).toEqual({ mode, slots: {} });
    },
  );

  test.each([
    ['by its id alone', { name: undefined, addressLine1: undefined, timing: undefined }],
    ['without an address', undefined],
  ])('a collection point keeps its details when a later answer names it %s', async (_, lessAddress) => {
    const pointId = delivery.point(country);
    const station = readModel(FodelStation, {
      collectionPointId: pointId,
      stationId: '17',
      stationName: 'Pharmacy',
      addressInfo: 'Street 6',
    });
    fulfillmentInputs.stationOf = () => station;
    await choiceSync.choose({ mode: 'point', pointId, collector });
    const [group] = getCurrentCart()!.fulfillmentGroups!;
    const address = lessAddress && { ...group.address, ...lessAddress };
    const briefCart = { ...getCurrentCart()!, fulfillmentGroups: [{ ...group, address }] };
    expect(readCartChoice(briefCart, [])).toMatchObject({ mode: 'point', pointId, collector });
    expect(readCollectionPoint(briefCart)).toMatchObject({
      stationName: 'Pharmacy',
      addressInfo: 'Street 6',
    });
    const bodies = bodiesTo('fulfillment-groups');
    await resendDelivery(() => briefCart, wayCodes.CREDIT_CARD);
    expect(bodies).toMatchObject([{ collectionPointDetails: { station_name: 'Pharmacy' } }]);
  });

  test('the choice is saved although another phone has changed the cart', async () => {
    for (let at = 0; at < 7; at += 1) delivery.chooseElsewhere();
    expect(await choiceSync.choose({ address: home })).toBe(true);
    expect(cart().mode).toBe('home');
  });
});

test('a cart that writes its references as numbers keeps its store, its collection point, its address and the time for large items', () => {
  const readChoice = (option: string, group: object) =>
    readCartChoice(
      {
        id: 'c1',
        version: 1,
        fulfillmentGroups: [
          {
            type: 'SHIP',
            fulfillmentOption: { name: option },
            address: { fullName: 'Layla Haddad' },
            ...group,
          },
        ],
      },
      [addressIn(near, '17')],
    );
  const byNumber = { inventoryLocationReference: 1203, attributes: { addressRefId: 17 }, gdmdSlotId: 5 };
  expect(readChoice('Pick Up', byNumber).storeCode).toBe('1203');
  const pointAddress = { name: 'Pharmacy', additionalAttributes: { collection_point_id: 33 } };
  expect(readChoice('Collection Point', { address: pointAddress }).pointId).toBe('33');
  expect(readChoice('Standard', { ...byNumber, gdmsDeliveryDate: '02/01/2026' })).toMatchObject({
    address: { id: '17' },
    slots: { home: { id: '5', date: '2026-01-02' } },
  });
});

test.each<[what: string, products: (typeof special.standard)[], modes: string[], failure?: 'error']>([
  ['everything', [special.standard], ['store', 'home', 'point']],
  ['everything, if the options don’t load,', [special.standard], ['store', 'home', 'point'], 'error'],
  ['goods that no store hands out', [special.standard, special.preOrder], ['home', 'point']],
  ['large items', [special.largeItem], ['home']],
  ['a vendor’s goods', [special.dropShip], ['home']],
])('%s can be delivered in these ways', async (_, products, modes, failure) => {
  await phone.begin();
  if (failure) sandbox.shared.faults.push({ path: 'fulfillment-options', times: 3, delay: 0, failure });
  await phone.settled(...products.map((product) => phone.add(phone.skuOf(product))));
  await phone.askForDelivery();
  expect(selectOfferedModes(phone.store.getState())).toEqual(modes);
});

test.each([
  ['Express', 'an express day, known by its description', { hasLargeItems: true, isExpress: true }],
  ['Home', 'an ordinary day when no option has the expected name', {}],
])('the option "%s" is chosen for %s', (name, _, needs) => {
  const options = [{ name: 'Home' }, { name: 'Express', description: 'Concept Delivery Express' }];
  expect(pickOptionOrFallback(options, { mode: 'home', ...needs })).toMatchObject({ name });
});

test('the day and time of a large item are sent beside the attributes, not in them', () => {
  const slots = {
    home: { date: '2026-01-02', id: 's1', startTime: '09:00', endTime: '13:00', isExpress: true },
  };
  const request = buildFulfillmentRequest(
    { mode: 'home', address: home, slots },
    { ...fulfillmentInputs, hasLargeItems: true },
  );
  expect(request).toMatchObject({
    type: 'CONCEPT_DELIVERY',
    fulfillmentOption: { name: 'Concept Delivery Express' },
    gdmdSlotId: 's1',
    deliveryPriority: 'E',
    attributes: { addressRefId: 'a1', COD_STATUS: 'NOT_SELECTED' },
  });
});
