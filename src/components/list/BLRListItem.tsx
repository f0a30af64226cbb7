/*
 * Sets the weight of a row's title and the ground behind it by whether the row is selected, and
 * leaves the drawing to ListItem. The caller's own weight and styles win over these.
 */
import { createStyles } from '@/theme/createStyles';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { useTokenLook } from '../base/useTokenLook';
import { ListItem, type ListItemProps } from './ListItem';

interface Props extends ListItemProps {
  isTokenizedUIRevampEnabled?: boolean;
  isTilloRevampEnabled?: boolean;
}

/** A row among choices, which shows whether it is chosen. */
export function BLRListItem({ isTokenizedUIRevampEnabled, isTilloRevampEnabled, ...row }: Props) {
  // Either flag is enough to ask for the token look.
  const isTokenLook = useTokenLook(isTilloRevampEnabled || isTokenizedUIRevampEnabled);
  // Read without being taken out of row, so the spread below still carries them, and the props
  // written after it must replace them.
  const { title, isSelected, containerStyle } = row;
  return (
    <ListItem
      {...row}
      title={{
        ...title,
        textType: title.textType ?? (isSelected ? 'bold' : 'normal'),
        style: [isTokenLook && styles.tokenTitle, title.style],
      }}
      containerStyle={[isSelected && (isTokenLook ? styles.tokenChosen : styles.chosen), containerStyle]}
    />
  );
}

const styles = createStyles(({ colors }) => ({
  chosen: { backgroundColor: colors.snow },
  tokenChosen: { backgroundColor: designTokenUtils.getBackgroundVariant('brand', 'subtlest') },
  tokenTitle: {
    color: designTokenUtils.getTextColor('default'),
    fontFamily: designTokenUtils.getFontFamily('regular'),
  },
}));
