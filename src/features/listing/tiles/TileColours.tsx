/*
 * Draws a row of small dots for the colours of a product, each with its shade picture over a plain
 * colour, and a count of those left out. Nothing is drawn for a product without siblings or while
 * the setting is off.
 */
import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { ReadAsOne } from '@/components/wrappers/ReadAsOne';
import { ConfigHelper } from '@/config/ConfigHelper';
import { getColorCode } from '@/features/search/services/colourSwatches';
import { useTranslation } from '@/i18n/useTranslation';
import type { SearchProduct } from '@/models/SearchProduct';
import { Picture } from '@/platform/Picture';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

const MAX_SHOWN = 4;

/** The colours that a listed product comes in, its own first. */
export function TileColours({ product }: { product: SearchProduct }) {
  const { t } = useTranslation();
  const { color, shadeImageUrl, siblings } = product;
  if (siblings.length === 0 || !ConfigHelper.isProductVariantPLPEnabled()) return null;
  // The siblings don't include the product's own colour, so it is put in front, where the cut to
  // the first few can't drop it.
  const colours = [{ color, shadeImage: shadeImageUrl }, ...siblings];
  // Zero or negative when all colours fit, hence the check before the count is drawn. Six siblings
  // make 7 colours: 4 dots and "+3".
  const hiddenCount = colours.length - MAX_SHOWN;
  // The label counts all the colours, also those without a dot.
  return (
    <ReadAsOne
      role="img"
      aria-label={t('discovery:inColours', { count: colours.length })}
      style={styles.row}
      testID="tileColours"
    >
      {colours.slice(0, MAX_SHOWN).map((colour, at) => (
        <View
          key={at}
          style={[styles.dot, { backgroundColor: getColorCode(colour.color) || theme.colors.lightestGray }]}
        >
          {colour.shadeImage ? <Picture source={colour.shadeImage} style={styles.shade} /> : null}
        </View>
      ))}
      {hiddenCount > 0 && (isHybris || ConfigHelper.showPLPSiblingImage()) && (
        <Text type="small" isQuiet>
          +{hiddenCount}
        </Text>
      )}
    </ReadAsOne>
  );
}

/**
 * The radius is half the dot's size, which makes it round, and the hidden overflow cuts the square
 * shade picture to that circle.
 */
const styles = createStyles(({ colors }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5, height: 20 },
  dot: {
    width: 14,
    height: 14,
    borderRadius: 7,
    borderWidth: 1,
    borderColor: colors.lightGray,
    overflow: 'hidden',
  },
  shade: { width: '100%', height: '100%' },
}));
