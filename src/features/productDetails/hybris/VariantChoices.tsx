import { View } from 'react-native';
import { ColourSwatches } from '@/components/product/ColourSwatches';
import { SizeChips } from '@/components/product/SizeChips';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { isGiftCard } from '@/models/isGiftCard';
import type { ProductDetail } from '@/models/ProductDetail';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { InlineLoadingOverlay } from '../components/InlineLoadingOverlay';
import { stockNote } from '../facts/stockNote';
import { piecesOfColour, stockLevelOf } from './basketRules';
import type { PageFacts } from './pageFacts';
import { choiceWithFastMarks, sizeChoices } from './sizes';
import type { FastArticles } from './useFastArticles';

const NONE: FastArticles = new Map();

interface Markable {
  code: string;
  isSoldOut: boolean;
  isElsewhere?: boolean;
}

/** Marks articles with fast delivery. When all of them do, a single line says so. */
function markFast<Choice extends Markable>(choices: readonly Choice[], fastArticles: FastArticles) {
  const availableChoices = choices.filter(({ isSoldOut, isElsewhere }) => !isSoldOut && !isElsewhere);
  const areAllFast =
    availableChoices.length > 1 && availableChoices.every(({ code }) => fastArticles.has(code));
  const marked = choices.map((choice) => ({
    ...choice,
    isFast: !areAllFast && fastArticles.has(choice.code),
  }));
  return { areAllFast, marked };
}

function AllFast({ message }: { message: TextKey }) {
  const { t } = useTranslation();
  return (
    <View style={styles.allFast} testID="allFast">
      <FontIcon name="delivery" size={16} color={theme.colors.green} />
      <Text type="small" textType="bold" style={styles.allFastText}>
        {t(message)}
      </Text>
    </View>
  );
}

const isStillLoading = ({ isPDPDataFetchComplete }: ProductDetail): boolean =>
  !isPDPDataFetchComplete && ConfigHelper.getPageLoadOptimizationsConfig().isInlineLoaderForVariantsEnabled;

/** The colours of a product. */
export function Colours({ page, product, variant }: PageFacts) {
  const { t } = useTranslation();
  const { fastArticles, pendingColour } = page;
  const colours = product.variants.filter(({ color }) => color);
  if (colours.length === 0) return null;
  const isMarked = choiceWithFastMarks(product, variant) === 'colour';
  const { marked, areAllFast } = markFast(
    colours.map((colour) => ({
      code: colour.code,
      name: colour.color,
      picture: colour.colorImageUrl,
      isSoldOut: piecesOfColour(colour) === 0,
    })),
    isMarked ? fastArticles : NONE,
  );
  const isShown = (code: string) => [variant.colorVariantCode, variant.code].includes(code);
  return (
    <InlineLoadingOverlay visible={isStillLoading(product)}>
      <ColourSwatches
        title={t(isGiftCard(product) ? 'discovery:cardDesign' : 'discovery:colors')}
        colours={marked}
        selected={pendingColour || (colours.find(({ code }) => isShown(code))?.code ?? '')}
        onSelect={(code) => page.chooseColour(product, code, fastArticles.has(code))}
      />
      {areAllFast && <AllFast message="discovery:allFfsColorProductMsg" />}
    </InlineLoadingOverlay>
  );
}

/** The sizes of the chosen colour, on the page and in the sheet that asks for one. */
export function Sizes({ page, product, variant }: PageFacts) {
  const { t } = useTranslation();
  const { fastArticles, missingSize } = page;
  const isMarked = choiceWithFastMarks(product, variant) === 'size';
  const { marked: sizes, areAllFast } = markFast(
    sizeChoices(product, variant),
    isMarked ? fastArticles : NONE,
  );
  if (sizes.length === 0) return null;
  const isStockShown = product.isPDPDataFetchComplete && product.purchasable && variant.sizeCode !== '';
  return (
    <InlineLoadingOverlay visible={page.isPriceLoading || isStillLoading(product)}>
      <SizeChips
        title={t(isGiftCard(product) ? 'discovery:cardValue' : 'discovery:size')}
        sizes={sizes}
        selected={variant.sizeCode}
        error={missingSize && t('discovery:pairMissing', { size: missingSize })}
        onSelect={(code) => {
          const pressed = sizes.find((size) => size.code === code);
          if (pressed?.isElsewhere) page.openOtherSizes(pressed.label);
          else page.chooseSize(code);
        }}
        onSizeGuidePress={product.sizeGuideCode ? page.onSizeGuidePress : undefined}
        canChooseSoldOut
        {...stockNote(isStockShown ? stockLevelOf(variant, page.city.warehouse) : undefined)}
      />
      {areAllFast && <AllFast message="discovery:allFfsSizeProductMsg" />}
    </InlineLoadingOverlay>
  );
}

const styles = createStyles(({ colors }) => ({
  allFast: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 10 },
  allFastText: { flex: 1, color: colors.green },
}));
