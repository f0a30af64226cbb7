import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { TilePrice } from '@/components/product/TilePrice';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { PartsGrid } from './PartsGrid';
import type { RowProduct } from './ProductRow';

export interface PackagePart extends RowProduct {
  quantity: number;
  isSoldOut?: boolean;
}

interface Props<Part extends PackagePart> {
  title?: string;
  parts: readonly Part[];
  onPartPress: (part: Part) => void;
  /** Draws the choices of a part. */
  renderChoice?: (part: Part) => ReactNode;
}

/** Longer lists are first shown as pictures. */
const FEW = 8;

/** Parts of a package. */
export function PackageParts<Part extends PackagePart>({
  title,
  parts,
  onPartPress,
  renderChoice,
}: Props<Part>) {
  const { t } = useTranslation();
  const [isUnfolded, setUnfolded] = useState(false);
  // The list is never folded when parts have choices.
  const isFolded = !isUnfolded && !renderChoice && parts.length > FEW;
  return (
    <>
      <Text role="heading" type="medium" textType="bold">
        {title ?? t('discovery:packageParts')}
      </Text>
      {isFolded && <PartsGrid parts={parts} onMorePress={() => setUnfolded(true)} />}
      {(isFolded ? [] : parts).map((part) => (
        <View key={part.code} style={styles.part}>
          <Touchable onPress={() => onPartPress(part)} style={styles.facts}>
            <Picture source={part.picture} style={styles.picture} />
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
          {renderChoice?.(part)}
        </View>
      ))}
    </>
  );
}

const styles = createStyles(({ colors }) => ({
  part: { gap: 8 },
  facts: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 64, height: 64, borderRadius: 6, backgroundColor: colors.whiteSmoke },
  words: { flex: 1, gap: 2 },
  soldOut: { color: colors.errorRed },
}));
