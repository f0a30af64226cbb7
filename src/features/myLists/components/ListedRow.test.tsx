import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { ToastHost } from '@/components/notice/ToastHost';
import { ConfigHelper } from '@/config/ConfigHelper';
import { LocaleService } from '@/i18n/LocaleService';
import { SearchProduct } from '@/models/SearchProduct';
import { isHybris } from '@/root';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { ListedRow } from './ListedRow';

afterEach(() => {
  cleanup();
  vi.restoreAllMocks();
});

const press = (testId: string) => act(async () => fireEvent.click(screen.getByTestId(testId)));

test.each(['btnAddToBasket', 'dpnCity'])(
  'cities that failed to load are loaded again by a press on %s, and a second failure is shown',
  async (testId) => {
    await LocaleService.setLocale({ country: 'sa' });
    const onAddPress = vi.fn();
    const sofa = new SearchProduct({ id: '1', name: 'Sofa', isLargeItem: true, inStock: true });
    const fail = () => sandbox.shared.faults.push({ path: 'regions', times: 1, delay: 0, failure: 'error' });
    fail();
    await renderScreen(() => (
      <>
        <ToastHost />
        <ListedRow product={sofa} action="Add" isBusy={false} onAddPress={onAddPress} onPress={vi.fn()} />
      </>
    ));
    await waitFor(() => expect(sandbox.shared.faults).toEqual([]));
    fail();
    await press(testId);
    await screen.findByTestId('toast');
    await press(testId);
    await press('btnAddToBasket');
    screen.getByText('Please choose your city first');
    expect(onAddPress).not.toHaveBeenCalled();

    await waitFor(() => {
      fireEvent.click(screen.getByTestId('dpnCity'));
      screen.getByTestId('lbl+RUH');
    });
    await press('lbl+RUH');
    await press('btnAddToBasket');
    expect(onAddPress).toHaveBeenCalledOnce();
  },
);

test.runIf(!isHybris)('a list without buttons for the basket does not ask for a city', async () => {
  vi.spyOn(ConfigHelper, 'isConceptVoltari').mockReturnValue(true);
  vi.spyOn(ConfigHelper, 'isAreaSelectionRequiredForGdms').mockReturnValue(true);
  const television = new SearchProduct({
    id: '1',
    name: 'Television',
    isLargeItem: true,
    inStock: true,
  });
  await renderScreen(() => (
    <ListedRow product={television} action="Add" isBusy={false} onAddPress={vi.fn()} onPress={vi.fn()} />
  ));
  expect(screen.queryByTestId('btnAddToBasket')).toBeNull();
  expect(screen.queryByTestId('dpnCity')).toBeNull();
});
