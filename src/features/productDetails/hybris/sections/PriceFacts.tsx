import { View } from 'react-native';
import { InstalmentOffers } from '@/features/orders/components/InstalmentOffers';
import { createStyles } from '@/theme/createStyles';
import { EarningsStrip } from '../../components/earnings/EarningsStrip';
import { WalletPrice } from '../../components/WalletPrice';
import type { PageFacts } from '../pageFacts';

/** The article's points unless it is a package, its price after the wallet's credit, and its instalments. */
export const PriceFacts = ({ article, variant, cost, page }: PageFacts) => (
  <View style={styles.facts}>
    {page.look.package.parts.length === 0 && <EarningsStrip article={article} />}
    {!page.experiments.isWalletPriceHidden && <WalletPrice price={cost.price} />}
    <InstalmentOffers
      offers={{ tamara: variant.tamaraEMIData, tabby: variant.tabbyEmiData }}
      amount={cost.price}
    />
  </View>
);

const styles = createStyles(() => ({ facts: { gap: 8 } }));
