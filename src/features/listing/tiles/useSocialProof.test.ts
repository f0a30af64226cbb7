import { renderHook, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import { isHybris } from '@/root';
import { startStore } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { sandbox } from '@/testing/sandbox';
import { useSocialProof } from './useSocialProof';

test('each page of a listing gets the demand for its products by the code of the whole product, however fast the next one follows', async () => {
  runAs();
  startStore();
  const engine = sandbox.shared.settingsOf('monetate');
  Object.assign(engine, { delay: 20 });
  engine.switches.socialProof = '3 bought in 30 minutes';
  const { products } = await AlgoliaService.getSearchResults({ query: 'dress' });
  const { result, rerender } = renderHook(useSocialProof, { initialProps: products.slice(0, 1) });
  rerender(products.slice(0, 2));
  for (const product of products.slice(0, 2)) {
    await waitFor(() => expect(result.current(product)).toBeDefined());
    expect(result.current(product)).toEqual({
      productId: isHybris ? product.baseProductId : product.productId,
      count: 3,
      proofType: 'purchase',
      lookbackMinutes: 30,
    });
  }
});
