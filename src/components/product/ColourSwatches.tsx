import { View } from 'react-native';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { wordList } from '@/i18n/wordList';
import { ChoiceGroup } from '@/platform/ChoiceGroup';
import { Picture } from '@/platform/Picture';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { Touchable } from '../button/Touchable';
import { ChoiceHeading } from './ChoiceHeading';
import { FastMark } from './FastMark';

interface ColourChoice {
  code: string;
  name: string;
  picture: string;
  isSoldOut: boolean;
  /** It has fast delivery. */
  isFast?: boolean;
}

interface Props {
  /** "Colour", or "Theme" of a gift card. */
  title: string;
  colours: readonly ColourChoice[];
  /** Code of the chosen one. */
  selected: string;
  onSelect: (code: string) => void;
  /** A thin ring also around those that are not chosen. */
  isRinged?: boolean;
}

const SIZE = 44;

/** The product's colours as pictures. Sold-out ones can still be viewed. */
export function ColourSwatches({ title, colours, selected, onSelect, isRinged = false }: Props) {
  const { t } = useTranslation();
  const chosen = colours.find(({ code }) => code === selected);
  const corners =
    !isHybris && ConfigHelper.fetchPDPBehaviour().colorVariantMode === 'Square' && styles.square;
  return (
    <View style={styles.block} testID="colourSwatches">
      <ChoiceHeading title={title} value={chosen?.name} />
      {colours.length > 1 && (
        <ChoiceGroup role="radiogroup" aria-label={title} style={styles.row}>
          {colours.map(({ code, name, picture, isSoldOut, isFast = false }) => {
            const isSelected = code === selected;
            const statusText = isSoldOut ? t('discovery:soldOut') : isFast && t('discovery:fastDelivery');
            return (
              <Touchable
                key={code}
                role="radio"
                aria-checked={isSelected}
                aria-label={wordList([name, statusText])}
                // Sold-out colours can be chosen too: the page then offers to tell the shopper when they are back.
                onPress={() => !isSelected && onSelect(code)}
                style={[styles.ring, isRinged && styles.ringed, isSelected && styles.selected, corners]}
                testID={`colour_${code}`}
              >
                <View style={[styles.swatch, isSoldOut && styles.soldOut, corners]}>
                  <Picture source={picture} style={styles.picture} testID="colorVariantImg" />
                </View>
                {isSoldOut && (
                  <View aria-hidden style={styles.crossed}>
                    <View style={styles.line} />
                  </View>
                )}
                {isFast && !isSoldOut && <FastMark />}
              </Touchable>
            );
          })}
        </ChoiceGroup>
      )}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  block: { gap: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  ring: {
    width: SIZE,
    height: SIZE,
    padding: 3,
    borderRadius: SIZE / 2,
    borderWidth: 1,
    borderColor: colors.transparent,
  },
  ringed: { borderWidth: 0.5, padding: 3.5, borderColor: colors.silver },
  selected: { borderWidth: 2, padding: 2, borderColor: colors.jaguar },
  swatch: { flex: 1, borderRadius: SIZE / 2, overflow: 'hidden', backgroundColor: colors.whiteSmoke },
  square: { borderRadius: 4 },
  soldOut: { opacity: 0.35 },
  picture: { width: '100%', height: '100%' },
  crossed: {
    position: 'absolute',
    top: 4,
    start: 4,
    width: SIZE - 8,
    height: SIZE - 8,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  line: {
    height: 1,
    width: Math.hypot(SIZE - 8, SIZE - 8),
    backgroundColor: colors.silverDark,
    transform: [{ rotate: '-45deg' }],
  },
}));
