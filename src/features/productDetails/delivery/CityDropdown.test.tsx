import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, expect, test } from 'vitest';
import { renderScreen } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { sandbox } from '@/testing/sandbox';
import { CityDropdown } from './CityDropdown';
import { useCity } from './useCity';

afterEach(cleanup);

test.each(['android', 'ios'] as const)(
  'one press loads the missing cities and opens their list on %s',
  async (os) => {
    runAs({ os });
    sandbox.shared.faults.push({ path: 'regions', times: 1, delay: 0, failure: 'error' });
    await renderScreen(() => <CityDropdown city={useCity(true)} testID="cities" />);
    await waitFor(() => expect(sandbox.shared.faults).toEqual([]));
    await act(async () => fireEvent.click(screen.getByTestId('cities')));
    await screen.findAllByRole('option');
  },
);
