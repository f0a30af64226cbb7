import { beforeEach, expect, test, vi } from 'vitest';
import { apiReports } from '@/api/reportApiFailure';
import { AccountService } from '@/features/myAccount/services/AccountService.broadleaf';
import { ReceiptService } from '@/features/purchases/receipts/ReceiptService';
import { AuthService } from '@/features/session/services/AuthService';
import { saveDefaultStore } from '@/features/shipping/broadleaf/saveDefaultStore';
import { defaultStores } from '@/features/storeLocator/services/defaultStores';
import { I18nService } from '@/i18n/I18nService';
import { readModel } from '@/models/model';
import { StoreModel } from '@/models/StoreModel';
import { delivery } from '@/testing/delivery';
import { startStore } from '@/testing/render';
import { answerWith } from '@/testing/sandbox';
import { bodiesTo } from '@/testing/shop';
import { accountOf, shoppers } from '@/testing/shoppers';
import { BLCustomerRepository } from './BLCustomerRepository';
import { chooseNewsletters } from './chooseNewsletters';

const { kuwaiti } = shoppers;

beforeEach(async () => {
  await I18nService.init();
  startStore();
  await AuthService.enter(await AuthService.signInWithPassword(kuwaiti.email, kuwaiti.password));
});

test('a customer has one default store, or an empty record, which is no failure to report', async () => {
  const reports = vi.fn();
  apiReports.listen(reports);
  expect(await defaultStores.fetch()).toMatchObject([
    { concept: { code: 'ZENTO' }, defaultPOS: { rmsStoreCode: '' } },
  ]);
  const missing = expect.objectContaining({ status: 404 });
  expect(reports).not.toHaveBeenCalledWith(expect.objectContaining({ apiError: missing }));

  const choose = (rmsStoreCode: string) => defaultStores.save({}, readModel(StoreModel, { rmsStoreCode }));
  await expect(choose('nowhere')).rejects.toThrow();
  await choose('3101');
  expect(await defaultStores.fetch()).toMatchObject([
    { concept: { code: 'ZENTO' }, defaultPOS: { rmsStoreCode: '3101' } },
  ]);
});

test.each(['formattedAddress', 'addressLine1'])(
  'the default store shows its address, sent as %s',
  async (name) => {
    answerWith('default-store', { name: 'Zento', address: { [name]: 'Gulf Road' } });
    const [store] = await defaultStores.fetch();
    expect(store.formattedAddressData).toBe('Gulf Road');
  },
);

test('an order’s store is saved in the customer record, whose other fields stay', async () => {
  const { id: customerId, email } = kuwaiti;
  await chooseNewsletters(email, ['nv-ae']);
  const customer = await BLCustomerRepository.getCustomer(customerId);
  await saveDefaultStore(readModel(StoreModel, { rmsStoreCode: '3101' }));
  const { attributes } = customer as { attributes?: object };
  expect(await BLCustomerRepository.getCustomer(customerId)).toEqual({
    ...customer,
    attributes: { ...attributes, default_inventory_location_id: '3101' },
  });
  // Without what the phone remembers of its own choice.
  startStore();
  expect(await BLCustomerRepository.getSubscriptions(email)).toContain('nv-ae');
});

test('a new name and area stay when the record is read late and saved as a whole', async () => {
  const customerId = kuwaiti.id;
  await BLCustomerRepository.getCustomer(customerId);
  const names = { firstName: 'Huda', lastName: 'Haddad', gender: AccountService.genders.female };
  await AccountService.save({ ...names, dateOfBirthDay: '', dateOfBirthMonth: '' });
  await BLCustomerRepository.saveCustomerLocation({ customerId, areaCode: delivery.area('kw', 'Z1').code });
  await saveDefaultStore(readModel(StoreModel, { rmsStoreCode: '3101' }));
  expect(accountOf(kuwaiti)).toMatchObject({ firstName: 'Huda', lastName: 'Haddad' });
  expect(await BLCustomerRepository.getCustomer(customerId)).toMatchObject({
    fullName: 'Huda Haddad',
    selectedDeliveryArea: accountOf(kuwaiti).area,
  });
});

test('a new default card stays when the record is read late and saved as a whole', async () => {
  const { id: customerId, firstName, lastName } = kuwaiti;
  answerWith('saved-payments/4711', { id: '4711' });
  await BLCustomerRepository.setAsDefaultPaymentCard(customerId, { id: '4711' });
  const records = bodiesTo(`/customers/${customerId}`);
  const gender = AccountService.genders.male;
  await AccountService.save({ firstName, lastName, gender, dateOfBirthDay: '', dateOfBirthMonth: '' });
  expect(records).toMatchObject([{ defaultPaymentAccountId: '4711' }]);
});

test('the items of a store’s receipt add up to its total', async () => {
  const [{ orderNumber, amountDetails }] = (await ReceiptService.getPage(0, '')).items;
  const items = await ReceiptService.getPrintedItems(orderNumber);
  const sum = items!.reduce((total, item) => total + item.totalPrice, 0);
  const total = amountDetails!.amountDetailsList.at(-1)!.value.match(/[\d.]+/)![0];
  expect(sum).toBeCloseTo(Number(total));
});
