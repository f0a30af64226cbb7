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
import type { PageFacts } from '../pageFacts';
import type { PartsForSale } from '../useLook';

interface Props extends PartsForSale, Pick<PageFacts, 'page'> {
  title?: string;
  price: number;
  /** Price of the separate parts, where it is higher. */
  wasPrice: number;
  /** True when the page's own button adds the set. */
  isSoldAbove?: boolean;
  /** Name in the test ids. */
  name: 'Package' | 'Together';
}

/** Products sold as a set, with the choices of each part and one button to add all. */
export function SetForSale({ page, title, price, wasPrice, isSoldAbove = false, name, ...set }: Props) {
  const { t } = useTranslation();
  const [hasPressedAdd, setPressedAdd] = useState(false);
  const { parts } = set;
  const isAvailable = parts.every(({ isSoldOut }) => !isSoldOut);
  const isChosen = parts.every(({ needsChoice }) => !needsChoice);
  const renderChoice = (part: (typeof parts)[number]) => (
    <>
      <PieceColours
        colours={part.colours}
        isBusy={page.isLoading}
        onPress={(colour) => set.onColourPress(part.code, colour)}
      />
      {part.sizes.length > 0 && !part.isSoldOut && (
        <SizeChips
          title={t('discovery:size')}
          sizes={part.sizes}
          selected={part.size}
          onSelect={(size) => set.onSizePress(part.code, size)}
          error={hasPressedAdd && part.needsChoice ? t('common:selectSize') : undefined}
        />
      )}
    </>
  );
  return (
    <View style={styles.block} testID={`parts${name}`}>
      <PackageParts
        title={title}
        parts={parts}
        onPartPress={page.history.openTile}
        renderChoice={isSoldAbove ? undefined : renderChoice}
      />
      {wasPrice > 0 && (
        <View>
          <Text type="small">{t('discovery:discountedBundlePrice')}</Text>
          <PriceBlock price={price} wasPrice={wasPrice} testID={`txt${name}Price`} />
        </View>
      )}
      {!isSoldAbove && (
        <Button
          title={t(isAvailable ? 'discovery:addPackage' : 'discovery:soldOut')}
          disabled={!isAvailable}
          isBusy={page.isLoading}
          onPress={isChosen ? set.onAddPress : () => setPressedAdd(true)}
          testIdButton={`btnAdd${name}`}
        />
      )}
    </View>
  );
}

const styles = createStyles(() => ({ block: { gap: 12 } }));
