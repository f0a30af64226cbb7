import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { report } from '@/features/analytics/services/report';
import { PageMessage } from '@/features/content/offers/PageMessage';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { VueRecommendation } from '@/features/recommendations/vue/VueRecommendation';
import { createStyles } from '@/theme/createStyles';
import { createTileOpener } from '../../history/createTileOpener';
import { OfferProducts } from '../OfferProducts';
import type { PageFacts } from '../pageFacts';
import { BoughtTogether } from './BoughtTogether';

interface Props extends Pick<PageFacts, 'page' | 'product'> {
  /** Called before another product opens. */
  onLeave: () => void;
}

/** Products that go with the added one, from the service that recommends products to this shopper. */
function GoesWithAdded({ page, product, onLeave }: Props) {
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

/** Products in the sheet after an add: those of an offer, else those that go with the product. */
export function AfterAdd({ page, product, openLink }: Pick<PageFacts, 'page' | 'product' | 'openLink'>) {
  const { addedSheet, events, history } = page;
  function leaveTo(address: string): void {
    addedSheet.close();
    openLink(address);
  }
  return (
    <>
      <View style={styles.toEdges}>
        <PageMessage page="preBasket" onLinkPress={leaveTo} />
      </View>
      {addedSheet.offer ? (
        <OfferProducts
          promotion={addedSheet.offer}
          onPress={(pressed) => {
            addedSheet.close();
            history.openTile(pressed);
          }}
          onAddPress={(pressed) => {
            report('pdp', 'cross_selling', 'add_to_cart');
            addedSheet.add(pressed);
          }}
          onBrowsePress={(address) => {
            report('pdp', 'cross_selling', 'view_all_products');
            events.offerFollowed();
            leaveTo(address);
          }}
        />
      ) : (
        <View style={styles.toEdges}>
          <GoesWithAdded page={page} product={product} onLeave={addedSheet.close} />
        </View>
      )}
    </>
  );
}

const styles = createStyles(({ layout }) => ({ toEdges: { marginHorizontal: -layout.screenPadding } }));
