/*
 * Draws one selectable refund destination: a row with a radio button, a title or logo and an
 * optional tag, and further content below. It holds no state, so the parent marks the selected
 * tile and reacts to onSelect.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { RadioButton } from '@/components/form/RadioButton';
import { Text } from '@/components/text/Text';
import { wordList } from '@/i18n/wordList';
import { Picture } from '@/platform/Picture';
import type { PictureSource } from '@/platform/PictureProps';
import { createStyles } from '@/theme/createStyles';

interface Props {
  /**
   * Needed with a logo as well, because screen readers get it from the label of the row.
   */
  title: string;
  /** A picture that replaces the title. */
  logo?: PictureSource;
  tag?: string;
  isSelected: boolean;
  /**
   * Blocks presses and fades the row, but doesn't remove the selected look.
   */
  isDisabled?: boolean;
  onSelect: () => void;
  children?: ReactNode;
  testID: string;
}

/** An option for the destination of a refund. */
export function RefundTile({
  title,
  logo,
  tag,
  isSelected,
  isDisabled = false,
  onSelect,
  children,
  testID,
}: Props) {
  // The children stand outside the touchable row. Links among them therefore react on their own
  // instead of selecting the tile, and they stay usable and unfaded when the option is disabled.
  return (
    <View style={[styles.tile, isSelected && styles.selected]}>
      <Touchable
        role="radio"
        aria-checked={isSelected}
        aria-label={wordList([title, tag])}
        disabled={isDisabled}
        onPress={onSelect}
        style={[styles.row, isDisabled && styles.disabled]}
        testID={testID}
      >
        <RadioButton selected={isSelected} />
        {logo ? (
          <Picture source={logo} resizeMode="contain" style={styles.logo} />
        ) : (
          <Text textType="bold" style={styles.title}>
            {title}
          </Text>
        )}
        {tag && (
          <Text type="small" textType="bold" style={styles.tag}>
            {tag}
          </Text>
        )}
      </Touchable>
      <View style={styles.more}>{children}</View>
    </View>
  );
}

/**
 * In the tile, gap and padding follow the spread so that they win over the shared form style. The
 * automatic start margin pushes the tag to the end of the row, and start-based spacing mirrors
 * itself in right-to-left languages. The tag hides its overflow because iOS otherwise doesn't
 * round the background of a text.
 */
const styles = createStyles(({ colors, form }) => ({
  tile: { ...form.choice, gap: 8, padding: 16 },
  selected: form.chosen,
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 4 },
  disabled: { opacity: 0.45 },
  logo: { width: 92, height: 24 },
  title: { flex: 1 },
  tag: {
    marginStart: 'auto',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    overflow: 'hidden',
    color: colors.emerald,
    backgroundColor: colors.snow,
  },
  more: { gap: 4, paddingStart: 32 },
}));
