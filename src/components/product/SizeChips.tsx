import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { wordList } from '@/i18n/wordList';
import { ChoiceGroup } from '@/platform/ChoiceGroup';
import { createStyles } from '@/theme/createStyles';
import { Touchable } from '../button/Touchable';
import { useBusyPress } from '../button/useBusyPress';
import { LinkText } from '../text/LinkText';
import { Text } from '../text/Text';
import { ChoiceHeading } from './ChoiceHeading';
import { FastMark } from './FastMark';
import { StockLine } from './StockLine';

export interface SizeChoice {
  code: string;
  label: string;
  isSoldOut: boolean;
  /** It has fast delivery. */
  isFast?: boolean;
  /** Leads to another product, which has these sizes. */
  isElsewhere?: boolean;
}

interface Props {
  title: string;
  sizes: readonly SizeChoice[];
  /** Code of the chosen one. */
  selected: string;
  onSelect: (code: string) => void;
  onSizeGuidePress?: () => unknown;
  /** The error of the choice. */
  error?: string;
  /** Remaining stock of the choice. */
  note?: string;
  isNoteUrgent?: boolean;
  /** Sold-out sizes can be chosen where the shop offers a message when they are back. */
  canChooseSoldOut?: boolean;
}

/** The sizes of the chosen colour. */
export function SizeChips({
  title,
  sizes,
  selected,
  onSelect,
  onSizeGuidePress,
  error,
  note,
  isNoteUrgent,
  canChooseSoldOut = false,
}: Props) {
  const { t } = useTranslation();
  const guide = useBusyPress(() => onSizeGuidePress?.());
  const chosen = sizes.find(({ code }) => code === selected);
  return (
    <View style={styles.block} testID="sizeChips">
      <ChoiceHeading title={title} value={chosen?.label} error={error}>
        {onSizeGuidePress && (
          <LinkText
            onPress={guide.onPress}
            style={[styles.guide, guide.isBusy && styles.busy]}
            testID="txtCheckSize"
          >
            {t('discovery:checkProductSize')}
          </LinkText>
        )}
      </ChoiceHeading>
      <ChoiceGroup role="radiogroup" aria-label={title} style={styles.row}>
        {sizes.map(({ code, label, isSoldOut, isElsewhere = false, isFast = false }) => {
          const isSelected = code === selected;
          const statusText = isSoldOut ? t('discovery:soldOut') : isFast && t('discovery:fastDelivery');
          return (
            <Touchable
              key={code}
              role="radio"
              aria-checked={isSelected}
              aria-label={wordList([label, statusText])}
              disabled={isSoldOut && !canChooseSoldOut}
              onPress={() => !isSelected && onSelect(code)}
              style={[
                styles.chip,
                isElsewhere && styles.elsewhere,
                isSelected && styles.selected,
                isSoldOut && [styles.soldOut, isSelected && styles.chosenSoldOut],
              ]}
              testID={`btnSizeVariant_${label}`}
            >
              <Text
                textType={isSelected ? 'bold' : 'regular'}
                style={[isSelected && styles.selectedLabel, isSoldOut && styles.soldOutLabel]}
                testID={`txtSizeVariant_${label}`}
              >
                {label}
              </Text>
              {isFast && !isSoldOut && <FastMark />}
            </Touchable>
          );
        })}
      </ChoiceGroup>
      <StockLine note={note} isNoteUrgent={isNoteUrgent} />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  block: { gap: 8 },
  // A larger press area that takes no space in the layout.
  guide: { textDecorationLine: 'underline', fontSize: 13, paddingHorizontal: 14, marginHorizontal: -14 },
  busy: { opacity: 0.4 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    minWidth: 48,
    minHeight: 44,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    borderWidth: 1,
    borderColor: colors.lightGrayTwo,
    backgroundColor: colors.white,
  },
  elsewhere: { borderStyle: 'dashed' },
  soldOut: { backgroundColor: colors.whiteSmoke, borderColor: colors.lightGray },
  chosenSoldOut: { borderWidth: 2, borderColor: colors.jaguar },
  soldOutLabel: { color: colors.gray, textDecorationLine: 'line-through' },
  selected: { backgroundColor: colors.jaguar, borderColor: colors.jaguar },
  selectedLabel: { color: colors.white },
}));
