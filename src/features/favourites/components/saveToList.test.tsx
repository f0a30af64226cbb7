import { act, fireEvent, screen, within } from '@testing-library/react';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { allQuiet } from '@/testing/allQuiet';
import { special } from '@/testing/catalogue';
import { getBackEndLists } from '@/testing/lists';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { SaveToListSheet } from './SaveToListSheet';

const products = [special.standard, special.coloursAndSizes].map(
  ({ id: productId, name, colours: [{ id, skus }] }) => ({ id, productId, name: name.en, sku: skus[0].sku }),
);

/** A rail has one sheet for all of its products. */
function Rail() {
  const [saved, setSaved] = useState<{ product: (typeof products)[number]; isOpen: boolean }>();
  return (
    <>
      {products.map((product, at) => (
        <button
          key={product.id}
          type="button"
          data-testid={`save${at}`}
          onClick={() => setSaved({ product, isOpen: true })}
        />
      ))}
      {saved && (
        <SaveToListSheet
          product={saved.product}
          isVisible={saved.isOpen}
          onClose={() => setSaved({ ...saved, isOpen: false })}
        />
      )}
    </>
  );
}

const press = (id: string) => act(async () => void fireEvent.click(screen.getByTestId(id)));

test('the sheet shows the lists of its current product, even if the previous one is saved late', async () => {
  await phone.begin();
  await AuthService.enter(
    await AuthService.signInWithPassword(shoppers.layla.email, shoppers.layla.password),
  );
  await renderScreen(Rail, { store: phone.store });
  await press('save0');
  const summer = await screen.findByTestId('pickList_Summer');
  expect(summer.ariaChecked ?? summer.getAttribute('aria-checked')).toBe('false');
  const previousCount = getBackEndLists(shoppers.layla).find(({ name }) => name === 'Summer')!.entries.length;

  sandbox.shared.faults.push({ path: 'list', times: 1, delay: 300, failure: 'none' });
  await press('pickList_Summer');
  await press('btnListsDone');
  await press('save1');
  await vi.waitFor(() =>
    expect(getBackEndLists(shoppers.layla).find(({ name }) => name === 'Summer')!.entries).toHaveLength(
      previousCount + 1,
    ),
  );
  await allQuiet();
  const summerAgain = within(screen.getByTestId('listPicker')).getByTestId('pickList_Summer');
  expect(summerAgain.getAttribute('aria-checked')).toBe('false');
});

test('closing the sheet without choosing a list shows a reminder once at most', async () => {
  await phone.begin();
  await AuthService.enter(
    await AuthService.signInWithPassword(shoppers.layla.email, shoppers.layla.password),
  );
  const onClose = vi.fn();
  await renderScreen(() => <SaveToListSheet product={products[0]} isVisible onClose={onClose} />, {
    store: phone.store,
  });
  await screen.findByTestId('pickList_Summer');
  await press('btnListsDone');
  if (screen.queryByTestId('chooseAList')) await press('btnListsDone');
  expect(onClose).toHaveBeenCalledOnce();
});

test('the link at the top goes back from naming a new list to the lists, and then closes the sheet', async () => {
  await phone.begin();
  await AuthService.enter(
    await AuthService.signInWithPassword(shoppers.layla.email, shoppers.layla.password),
  );
  const onClose = vi.fn();
  await renderScreen(() => <SaveToListSheet product={products[0]} isVisible onClose={onClose} />, {
    store: phone.store,
  });
  await screen.findByTestId('btnNewList');
  await press('btnNewList');
  await press('btnClose');
  expect(onClose).not.toHaveBeenCalled();
  await screen.findByTestId('pickList_Summer');
  await press('btnClose');
  expect(onClose).toHaveBeenCalledOnce();
});

test('the sheet does not say that a change failed when neither it nor the lists get an answer', async () => {
  await phone.begin();
  await AuthService.enter(
    await AuthService.signInWithPassword(shoppers.layla.email, shoppers.layla.password),
  );
  await renderScreen(() => <SaveToListSheet product={products[0]} isVisible onClose={() => {}} />, {
    store: phone.store,
  });
  await screen.findByTestId('pickList_Summer');
  sandbox.shared.faults.push({ path: 'list', times: Infinity, delay: 0, failure: 'lost' });
  await press('pickList_Summer');
  await screen.findByTestId('btnRetry');
  expect(screen.getByTestId('listPicker').textContent).not.toContain('couldn’t change');
  sandbox.shared.faults.length = 0;
  await press('btnRetry');
  const summer = await screen.findByTestId('pickList_Summer');
  expect(summer.getAttribute('aria-checked')).toBe('true');
});
