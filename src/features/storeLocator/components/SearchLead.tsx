import { View } from 'react-native';
import { SearchFace } from '@/components/form/SearchFace';
import { ErrorText } from '@/components/text/ErrorText';
import { createStyles } from '@/theme/createStyles';

interface Props {
  /** The last search. */
  text?: string;
  hint: string;
  /** Why the shopper has to search now. */
  error?: string;
  /** Fits between the parts of a checkout step instead of the full screen. */
  isShippingScreen?: boolean;
  onPress: () => void;
}

/** A search bar that leads to the screen where one types. */
export const SearchLead = ({ text = '', hint, error = '', isShippingScreen, onPress }: Props) => (
  <View testID="searchLead">
    <SearchFace
      searchString={text}
      searchHint={hint}
      onPress={onPress}
      containerStyle={styles.lead}
      searchBarStyle={[error !== '' && styles.urgent, isShippingScreen && styles.within]}
    />
    <ErrorText type="small" style={styles.error} testID="errSearch">
      {error}
    </ErrorText>
  </View>
);

const styles = createStyles(({ colors, layout }) => ({
  lead: { paddingVertical: 10, borderBottomWidth: 0 },
  error: { paddingHorizontal: layout.screenPadding, paddingBottom: 10, color: colors.errorRed },
  urgent: { borderColor: colors.errorRed },
  within: {
    minHeight: 48,
    marginHorizontal: 0,
    borderColor: colors.darkGray,
    backgroundColor: colors.white,
    boxShadow: 'none',
  },
}));
