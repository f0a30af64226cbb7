import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { NoResultsView } from './NoResultsView';

interface Props {
  /** What was searched for. */
  query?: string;
  /** Offered while filters may be the reason. */
  onClearFilters?: () => void;
  onSearchPress: () => void;
}

/** A listing that holds no product, and where to go from there. */
export function EmptyListing({ query, onClearFilters, onSearchPress }: Props) {
  const { t } = useTranslation();
  if (query && !onClearFilters) return <NoResultsView searchItem={query} />;
  return (
    <View style={styles.middle} testID="emptyListing">
      <Picture source={Images.NoSearchResults} resizeMode="contain" style={styles.picture} />
      <Text type="large" textType="bold" role="heading" style={styles.text}>
        {t(onClearFilters ? 'discovery:nothingFits' : 'discovery:emptyListing')}
      </Text>
      <Text style={[styles.text, styles.hint]}>
        {t(onClearFilters ? 'discovery:nothingFitsHint' : 'discovery:emptyListingHint')}
      </Text>
      <Button
        title={t(onClearFilters ? 'discovery:clearAll' : 'discovery:searchAgain')}
        viewClassName="checkout:ctaButton"
        onPress={onClearFilters ?? onSearchPress}
        containerStyle={styles.button}
        testIdButton={onClearFilters ? 'btnClearFilters' : 'btnSearchAgain'}
      />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, gap: 8 },
  picture: { width: 180, height: 140, marginBottom: 8 },
  text: { textAlign: 'center' },
  hint: { color: colors.gray },
  button: { marginTop: 16, paddingHorizontal: 24 },
}));
