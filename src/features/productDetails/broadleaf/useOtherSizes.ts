import { AlertHelper } from '@/components/notice/AlertHelper';
import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import { sizesOf } from '@/features/product/broadleaf/variants/options';
import { extractTargetProductSkuCodes, type ReferencedSku } from '@/features/product/broadleaf/variants/skus';
import { I18nService } from '@/i18n/I18nService';
import { useOptionalData } from '@/store/useOptionalData';

/** The article in plus or regular sizes, which is a separate product. */
export function useOtherSizes(
  references: readonly ReferencedSku[],
  open: (sku: string, size?: string) => void,
) {
  const [plusSku] = extractTargetProductSkuCodes(references, 'PLUS_SIZE');
  const [regularSku] = extractTargetProductSkuCodes(references, 'REGULAR_SIZE');
  const [plusProduct] = useOptionalData(BrowseRepository.getProductBySku, plusSku ?? '') ?? [];
  return {
    furtherSizes: plusProduct ? sizesOf(plusProduct).map(({ label }) => label) : [],
    openFurtherSize: (size: string) => plusSku && open(plusSku, size),
    hasRegularSizes: regularSku !== undefined,
    openRegularSizes(): void {
      if (regularSku) open(regularSku);
      else AlertHelper.error({ title: I18nService.t('discovery:regularExtendedProductNotFound') });
    },
  };
}
