import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Touchable } from '@/components/button/Touchable';
import { SizeChips } from '@/components/product/SizeChips';
import { TilePrice } from '@/components/product/TilePrice';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { PriceBlock } from '../../components/PriceBlock';
import { packagePrice, priceInParts } from '../packagePrice';
import type { PageFacts } from '../pageFacts';

/** What a package is made of, and the way of all its parts into the basket. */
export function Packages({ page, product, variant, canBeBought }: PageFacts) {
  const { t } = useTranslation();
  const { parts, onPartSizePress, onAddPartsPress } = page.look;
  const [isAsked, setAsked] = useState(false);
  // Who buys it as a whole pays its own price.
  const ownPrice = variant.price.value;
  const { price, wasPrice } = canBeBought
    ? packagePrice(parts, { sumsUp: false, ownPrice })
    : priceInParts(product, variant, parts);
  const isThere = parts.every(({ isSoldOut }) => !isSoldOut);
  const isChosen = parts.every(({ needsChoice }) => !needsChoice);
  return (
    <View style={styles.block} testID="packageParts">
      <Text role="heading" type="medium" textType="bold">
        {t('discovery:packageParts')}
      </Text>
      {parts.map((part) => (
        <View key={part.key} style={styles.part}>
          <Touchable onPress={() => page.moves.openTile(part)} style={styles.facts}>
            <Picture source={part.picture} resizeMode="cover" style={styles.picture} />
            <View style={styles.words}>
              <Text numberOfLines={2}>{part.name}</Text>
              <TilePrice price={part.price} wasPrice={part.wasPrice} />
              {part.isSoldOut && (
                <Text type="small" style={styles.soldOut}>
                  {t('discovery:soldOut')}
                </Text>
              )}
            </View>
            <Text textType="bold">{`× ${part.quantity}`}</Text>
          </Touchable>
          {!canBeBought && part.sizes.length > 0 && !part.isSoldOut && (
            <SizeChips
              title={t('discovery:size')}
              sizes={part.sizes}
              selected={part.size}
              onSelect={(size) => onPartSizePress(part.key, size)}
              error={isAsked && part.needsChoice ? t('common:selectSize') : undefined}
            />
          )}
        </View>
      ))}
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

const styles = createStyles(({ colors }) => ({
  block: { gap: 12 },
  part: { gap: 8 },
  facts: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 64, height: 64, borderRadius: 6, backgroundColor: colors.whiteSmoke },
  words: { flex: 1, gap: 2 },
  soldOut: { color: colors.errorRed },
}));
