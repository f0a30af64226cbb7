import { useState } from 'react';
import { View } from 'react-native';
import { SearchBar } from '@/components/form/SearchBar';
import { NavigationRow } from '@/components/list/NavigationRow';
import { LoadingSpinner } from '@/components/state/LoadingSpinner';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';
import { matchesSearch } from '@/utils/matchesSearch';
import type { StoreRegion } from '../findInStoreCore';
import { regionTexts } from '../regionTexts';
import { StoreNotFoundView } from './StoreNotFoundView';

/** Fewer regions need no search field. */
const WORTH_SEARCH = 8;

interface Props {
  regions: readonly StoreRegion[];
  hasFailed: boolean;
  onRetry: () => void;
  onPress: (region: StoreRegion) => void;
}

/** Regions to choose from when the phone's place is unknown. */
export function RegionList({ regions, hasFailed, onRetry, onPress }: Props) {
  const { t } = useTranslation();
  const [text, setText] = useState('');
  const texts = regionTexts();
  const matchingRegions = regions.filter(({ name }) => matchesSearch(text, name));
  if (hasFailed) {
    return (
      <StoreNotFoundView
        title={t('discovery:genericErrorMsgTitle')}
        subTitle={t('discovery:genericErrorMsgSubTitle')}
        onRetry={onRetry}
      />
    );
  }
  return (
    <View style={styles.view}>
      <View style={styles.head}>
        <Text type="large" textType="bold" role="heading" testID="selectCityTestId">
          {t(texts.title)}
        </Text>
        <Text type="small" isQuiet testID="selectSubCityTestId">
          {t('discovery:selectCitySubTex')}
        </Text>
      </View>
      {regions.length >= WORTH_SEARCH && (
        <SearchBar
          searchString={text}
          onChangeText={setText}
          searchHint={t(texts.search)}
          containerStyle={styles.search}
        />
      )}
      {regions.length > 0 && matchingRegions.length === 0 && (
        <StoreNotFoundView
          title={t('discovery:cityNotFound')}
          subTitle={t('discovery:citySearchError', { searchQuery: text })}
        />
      )}
      <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
        {matchingRegions.map((region) => (
          <NavigationRow
            key={region.isoCode}
            title={region.name}
            textType="medium"
            onPress={() => onPress(region)}
            isShowDivider
            prefixTestId={`region-${region.isoCode}-`}
            testIdTitle="cityNameTestId"
          />
        ))}
      </ScrollView>
      <LoadingSpinner visible={regions.length === 0} />
    </View>
  );
}

const styles = createStyles(({ layout }) => ({
  view: { flex: 1 },
  search: { paddingBottom: 12 },
  head: { gap: 4, padding: layout.screenPadding },
}));
