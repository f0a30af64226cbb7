import { renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import { isHybris } from '@/root';
import { startStore } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { sandbox } from '@/testing/sandbox';
import { useSocialProof } from './useSocialProof';

test('demand is asked for by the code of the whole product, as on its page', async () => {
  runAs();
  sandbox.shared.settingsOf('monetate').switches.socialProof = '3 bought in 30 minutes';
  const store = startStore();
  const { products } = await AlgoliaService.getSearchResults({ query: 'dress' });
  const [product] = products;
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useSocialProof(products), { wrapper });
  await waitFor(() => expect(result.current(product)).toBeDefined());
  expect(result.current(product)?.productId).toBe(isHybris ? product.baseProductId : product.productId);
});
