import { EmptyState } from '@/components/state/EmptyState';
import { useTranslation } from '@/i18n/useTranslation';
import { Images } from '@/theme/images/Images';
import { NoResultsView } from './NoResultsView';

interface Props {
  query?: string;
  /** Offered while filters may be the reason. */
  onClearFilters?: () => void;
  /** Title of the clear button where it removes a single filter. */
  clearTitle?: string;
  onSearchPress: () => void;
}

/** Replaces a listing without products, with suggestions where to go. */
export function EmptyListing({ query, onClearFilters, clearTitle, onSearchPress }: Props) {
  const { t } = useTranslation();
  if (query && !onClearFilters) return <NoResultsView searchItem={query} />;
  return (
    <EmptyState
      picture={Images.NoSearchResults}
      title={t(onClearFilters ? 'discovery:nothingFits' : 'discovery:emptyListing')}
      text={t(onClearFilters ? 'discovery:nothingFitsHint' : 'discovery:emptyListingHint')}
      action={{
        title: clearTitle ?? t(onClearFilters ? 'discovery:clearAll' : 'discovery:searchAgain'),
        onPress: onClearFilters ?? onSearchPress,
        testID: onClearFilters ? 'btnClearFilters' : 'btnSearchAgain',
      }}
      testID="emptyListing"
    />
  );
}
