import { useSelector } from 'react-redux';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { VueRecommendation } from '@/features/recommendations/vue/VueRecommendation';
import { createTileOpener } from '../../history/createTileOpener';
import type { PageFacts } from '../pageFacts';
import { BoughtTogether } from './BoughtTogether';

interface Props extends Pick<PageFacts, 'page' | 'product'> {
  /** Called before another product opens. */
  onLeave: () => void;
}

/** Products that go with the added one, from the service that recommends products to this shopper. */
export function GoesWithAdded({ page, product, onLeave }: Props) {
  const isVueOn = useSelector(ExperimentSelector.isVueRecommendationEnabled);
  if (!isVueOn) return <BoughtTogether page={page} product={product} onLeave={onLeave} />;
  const open = createTileOpener(page.history);
  return (
    <VueRecommendation
      page="pdp_popup"
      productId={product.code}
      heartsOn="ProductDetails"
      onProductPress={(...pressed) => {
        onLeave();
        open(...pressed);
      }}
    />
  );
}
