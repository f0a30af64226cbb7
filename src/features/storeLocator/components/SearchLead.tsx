import { View } from 'react-native';
import { SearchFace } from '@/components/form/SearchFace';
import { createStyles } from '@/theme/createStyles';

interface Props {
  /** The last search. */
  text?: string;
  hint: string;
  /** Asks the shopper to search. */
  isUrgent?: boolean;
  /** Fits between the parts of a checkout step instead of the full screen. */
  isShippingScreen?: boolean;
  onPress: () => void;
}

/** A search bar that leads to the screen where one types. */
export const SearchLead = ({ text = '', hint, isUrgent = false, isShippingScreen, onPress }: Props) => (
  <View testID="searchLead">
    <SearchFace
      searchString={text}
      searchHint={hint}
      onPress={onPress}
      containerStyle={styles.lead}
      searchBarStyle={[isUrgent && styles.urgent, isShippingScreen && styles.within]}
    />
  </View>
);

const styles = createStyles(({ colors }) => ({
  lead: { paddingVertical: 10, borderBottomWidth: 0 },
  urgent: { borderColor: colors.errorRed },
  within: {
    minHeight: 48,
    marginHorizontal: 0,
    borderColor: colors.darkGray,
    backgroundColor: colors.white,
    boxShadow: 'none',
  },
}));
