import { useTranslation } from '@/i18n/useTranslation';
import { ProductWords, type WordGroup } from '../../components/ProductWords';
import type { PageFacts } from '../pageFacts';

/** The shop's description. */
export function Overview({ product, openLink }: PageFacts) {
  const { t } = useTranslation();
  const { summary, keyBenefits, groupedKeyBenefits, extraProductDetails } = product;
  const { dimensions } = extraProductDetails;
  const groups = [
    ...(groupedKeyBenefits as unknown as WordGroup[]),
    ...(dimensions ? [{ title: t('discovery:dimensions'), values: [dimensions] }] : []),
  ];
  return (
    <ProductWords
      description={summary}
      highlights={groups.length > 0 ? [] : keyBenefits}
      groups={groups}
      onLinkPress={openLink}
    />
  );
}
