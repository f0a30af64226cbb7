import { View } from 'react-native';
import { InstalmentOffers } from '@/features/orders/components/InstalmentOffers';
import { isGiftCard } from '@/models/isGiftCard';
import { createStyles } from '@/theme/createStyles';
import { EarningsStrip } from '../../components/earnings/EarningsStrip';
import { WalletPrice } from '../../components/WalletPrice';
import type { PageFacts } from '../pageFacts';

/** The article's points unless it is a package, its price after the wallet's credit, and its instalments. */
export const PriceFacts = ({ article, product, variant, cost, page }: PageFacts) => (
  <View style={styles.facts}>
    {page.look.package.parts.length === 0 && <EarningsStrip article={article} />}
    {!page.experiments.isWalletPriceHidden && !isGiftCard(product) && <WalletPrice price={cost.price} />}
    <InstalmentOffers
      offers={{ tamara: variant.tamaraEMIData, tabby: variant.tabbyEmiData }}
      amount={cost.price}
    />
  </View>
);

const styles = createStyles(() => ({ facts: { gap: 8 } }));
