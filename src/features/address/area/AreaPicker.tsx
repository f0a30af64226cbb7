import { useEffect } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { ErrorRetryView } from '@/components/state/ErrorRetryView';
import { LoadingSpinner } from '@/components/state/LoadingSpinner';
import { ErrorText } from '@/components/text/ErrorText';
import { CloseToolbar } from '@/components/toolbar/CloseToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import type { AreaPickerParams } from './areaPickerParams';
import { PickerSteps } from './PickerSteps';
import { PlaceList } from './PlaceList';
import { SearchButton } from './SearchButton';
import { useAreaPicker } from './useAreaPicker';
import { useAreaPickerTexts } from './useAreaPickerTexts';

/** Lets the shopper choose a region, then an area in it. The opener gets the choice and saves it. */
export function AreaPicker(params: AreaPickerParams) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const picker = useAreaPicker(params, navigation.goBack);
  const { isUAE, isSecondStep, region, places, failure, choose } = picker;
  const texts = useAreaPickerTexts(picker);

  useEffect(() => {
    AnalyticsServiceHelper.trackScreenName({
      ga: isUAE ? 'Select City and Area' : 'Select Your City and Area',
      screen_class: 'AddressListScreen',
    });
  }, [isUAE]);

  const search = () =>
    navigation.navigate('addressSearchList', {
      regionNames: places,
      onCallBackAddressSelector: choose,
      searchTitle: texts.search,
    });

  const isNothingThere = places.length === 0 && failure?.retry;
  return (
    <View style={styles.screen}>
      <StatusBarColor barColor={theme.colors.white} />
      <CloseToolbar title={texts.title} onBackPress={picker.cancel} />
      <PickerSteps
        region={region?.name ?? ''}
        regionPrompt={texts.region}
        isSecondStep={isSecondStep}
        onRegionPress={picker.backToRegions}
      />
      {isNothingThere ? (
        <ErrorRetryView text={t('checkOut:oops')} onPress={failure.retry} />
      ) : (
        <>
          <SearchButton title={texts.search} onPress={search} />
          {failure && (
            <View style={styles.failure} testID="errAreaSelector">
              <ErrorText style={styles.why}>
                {t('myAccount:errorForAreaSelector', { region: failure.region?.name ?? '' })}
              </ErrorText>
              {failure.retry && (
                <Button type="link" size="small" title={t('common:retry')} onPress={failure.retry} />
              )}
            </View>
          )}
          <PlaceList
            key={String(isSecondStep)}
            places={places}
            chosenCode={isSecondStep ? undefined : region?.code}
            onPress={choose}
            testPrefix={isSecondStep ? 'selectRegionAreas' : 'selectRegion'}
          />
        </>
      )}
      <LoadingSpinner visible={picker.isLoading} />
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  screen: { flex: 1, backgroundColor: colors.white },
  failure: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: layout.screenPadding,
    marginBottom: 8,
    gap: 12,
  },
  why: { flex: 1, color: colors.errorRed },
}));
