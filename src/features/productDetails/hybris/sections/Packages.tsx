import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { SizeChips } from '@/components/product/SizeChips';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { PackageParts } from '../../components/PackageParts';
import { PieceColours } from '../../components/PieceColours';
import { PriceBlock } from '../../components/PriceBlock';
import { packagePrice, priceInParts } from '../packagePrice';
import type { PageFacts } from '../pageFacts';

/** What a package is made of, and the way of all its parts into the basket. */
export function Packages({ page, product, variant, cost, canBeBought }: PageFacts) {
  const { t } = useTranslation();
  const { parts, onPartColourPress, onPartSizePress, onAddPartsPress } = page.look;
  const [isAsked, setAsked] = useState(false);
  // Who buys it as a whole pays its own price.
  const { price, wasPrice } = canBeBought
    ? packagePrice(parts, { sumsUp: false, ownPrice: cost.price })
    : priceInParts(product, variant, parts);
  const isThere = parts.every(({ isSoldOut }) => !isSoldOut);
  const isChosen = parts.every(({ needsChoice }) => !needsChoice);
  const renderChoice = (part: (typeof parts)[number]) => (
    <>
      <PieceColours
        colours={part.colours}
        isBusy={page.isLoading}
        onPress={(colour) => onPartColourPress(part.code, colour)}
      />
      {part.sizes.length > 0 && !part.isSoldOut && (
        <SizeChips
          title={t('discovery:size')}
          sizes={part.sizes}
          selected={part.size}
          onSelect={(size) => onPartSizePress(part.code, size)}
          error={isAsked && part.needsChoice ? t('common:selectSize') : undefined}
        />
      )}
    </>
  );
  return (
    <View style={styles.block} testID="packageParts">
      <PackageParts
        parts={parts}
        onPartPress={page.moves.openTile}
        renderChoice={canBeBought ? undefined : renderChoice}
      />
      {wasPrice > 0 && (
        <View>
          <Text type="small">{t('discovery:discountedBundlePrice')}</Text>
          <PriceBlock price={price} wasPrice={wasPrice} testID="txtPackagePrice" />
        </View>
      )}
      {!canBeBought && (
        <Button
          title={t(isThere ? 'discovery:addPackage' : 'discovery:soldOut')}
          viewClassName="checkout:ctaButton"
          disabled={!isThere}
          isBusy={page.isLoading}
          onPress={isChosen ? onAddPartsPress : () => setAsked(true)}
          testIdButton="btnAddPackage"
        />
      )}
    </View>
  );
}

const styles = createStyles(() => ({ block: { gap: 12 } }));
