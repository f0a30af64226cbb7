import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Touchable } from '@/components/button/Touchable';
import { TileBadges } from '@/components/product/TileBadges';
import { TilePrice } from '@/components/product/TilePrice';
import { Text } from '@/components/text/Text';
import { HeartCorner } from '@/features/favourites/components/HeartCorner';
import { badgeOf } from '@/features/recommendations/components/railTile';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { percentOff } from '@/utils/percentOff';
import { EarningsStrip } from '../../components/earnings/EarningsStrip';
import type { LookItem } from '../../components/LookList';
import { OfferRows } from '../../components/OfferRows';
import { PieceColours } from '../../components/PieceColours';
import { PieceSizes } from '../../components/PieceSizes';
import type { Piece } from '../pieces';

interface Props {
  piece: LookItem & Pick<Piece, 'badges' | 'offers'>;
  /** True when it was added since this page was opened. */
  isAdded: boolean;
  isBusy: boolean;
  onPress: (piece: LookItem) => void;
  /** Opens the other products of an offer. */
  onOfferPress: (address: string) => void;
  onAddPress: (piece: LookItem) => void;
  onColourPress: (code: string, colour: string) => void;
  onSizePress: (code: string, size: string) => void;
}

/** A piece of the look with its own button for adding. */
export function PieceRow({
  piece,
  isAdded,
  isBusy,
  onPress,
  onOfferPress,
  onAddPress,
  onColourPress,
  onSizePress,
}: Props) {
  const { t } = useTranslation();
  const { code, name, picture, price, wasPrice, isSoldOut, needsChoice } = piece;
  const discount = percentOff(price, wasPrice);
  const offers = piece.offers.filter(({ title }) => title !== '');
  const action = isSoldOut ? 'soldOut' : isAdded ? 'added' : needsChoice ? 'choose' : 'add';
  return (
    <View style={styles.row} testID={`piece_${code}`}>
      <View>
        <Touchable onPress={() => onPress(piece)} aria-label={name}>
          <Picture source={picture} style={styles.picture} />
          <TileBadges badges={piece.badges.map(badgeOf)} discountAtPrice={discount} isCornerTaken />
        </Touchable>
        <HeartCorner product={{ id: piece.listedAs || code, name, price }} page="ProductDetails" />
      </View>
      <View style={styles.facts}>
        <Text numberOfLines={2}>{name}</Text>
        <TilePrice price={price} wasPrice={wasPrice} percentageDiscount={discount} />
        {offers.length > 0 && <OfferRows offers={offers} onPress={onOfferPress} />}
        <EarningsStrip article={piece.size || code} />
        <PieceColours
          colours={piece.colours}
          isBusy={isBusy}
          onPress={(colour) => onColourPress(code, colour)}
        />
        <PieceSizes piece={piece} isBusy={isBusy || isAdded} onPress={(size) => onSizePress(code, size)} />
        <Button
          type="ghost"
          size="small"
          title={t(`discovery:${action}`)}
          aria-label={`${t(`discovery:${action}`)}, ${name}`}
          disabled={isSoldOut || isAdded || isBusy}
          onPress={() => onAddPress(piece)}
          containerStyle={styles.button}
          testIdButton={`btnAddPiece_${code}`}
        />
      </View>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  row: { flexDirection: 'row', gap: 14, paddingVertical: 14 },
  picture: { width: 92, height: 122, borderRadius: 8, backgroundColor: colors.whiteSmoke },
  facts: { flex: 1, gap: 6 },
  button: { alignSelf: 'flex-start', minWidth: 120, marginTop: 'auto' },
}));
