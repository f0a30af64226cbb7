/*
 * Shows the chosen gift card design in large with its name, and below it a radio group of
 * thumbnails. The parent owns the selection: a press only reports a code, and the large picture
 * changes once the parent passes that code back in.
 */
import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { ChoiceHeading } from '@/components/product/ChoiceHeading';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceGroup } from '@/platform/ChoiceGroup';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import type { GiftCardDesign } from '../models/GiftCardProductDetail';

interface Props {
  designs: readonly GiftCardDesign[];
  /** Code of the chosen one. */
  selected: string;
  /**
   * Called only for a design other than the one shown; a press on the checked one does nothing.
   */
  onSelect: (code: string) => void;
}

/** The chosen design in large, and all designs to choose from. */
export function DesignPicker({ designs, selected, onSelect }: Props) {
  const { t } = useTranslation();
  const title = t('discovery:cardDesign');
  // An unknown code falls back to the first design, and the thumbnails compare with this result,
  // so the first one is then checked too. Without designs it is undefined, but the thumbnails that
  // read its code are rendered only for two or more designs.
  const selectedDesign = designs.find(({ code }) => code === selected) ?? designs[0];
  return (
    <View style={styles.block} testID="designs">
      <Picture
        source={selectedDesign?.picture}
        priority="high"
        aria-label={selectedDesign?.name}
        style={styles.card}
      />
      <ChoiceHeading title={title} value={selectedDesign?.name} />
      {designs.length > 1 && (
        <ChoiceGroup role="radiogroup" aria-label={title} style={styles.row}>
          {designs.map(({ code, name, picture }) => (
            <Touchable
              key={code}
              role="radio"
              aria-checked={code === selectedDesign.code}
              aria-label={name}
              onPress={() => code !== selectedDesign.code && onSelect(code)}
              style={[styles.choice, code === selectedDesign.code && styles.selected]}
              testID={`design_${code}`}
            >
              <Picture source={picture} style={styles.fill} />
            </Touchable>
          ))}
        </ChoiceGroup>
      )}
    </View>
  );
}

/**
 * Each choice has a border of 2, transparent until it is selected, so that selecting changes a
 * colour and moves nothing. Border and padding take 4 on each side, which leaves 84 by 52 of the
 * 92 by 60 for the picture.
 */
const styles = createStyles(({ colors }) => ({
  block: { gap: 12 },
  card: { width: '100%', aspectRatio: 1.58, borderRadius: 12, backgroundColor: colors.whiteSmoke },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  choice: {
    width: 92,
    height: 60,
    padding: 2,
    borderRadius: 8,
    borderWidth: 2,
    borderColor: colors.transparent,
  },
  selected: { borderColor: colors.jaguar },
  fill: { width: '100%', height: '100%', borderRadius: 5 },
}));
