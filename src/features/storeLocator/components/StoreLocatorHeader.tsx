import { View } from 'react-native';
import type { Option } from '@/components/form/Option';
import { PickerDropdown } from '@/components/form/PickerDropdown';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

interface Props {
  locationList: Option[];
  selectedLocation?: string;
  locationLabel: string;
  onLocationSelect: (value: string) => void;
  /** True for Ombrin in India, whose stores are found by state and town. */
  isOmbrinIn?: boolean;
  subLocationList?: Option[];
  selectedSubLocation?: string;
  subLocationLabel?: string;
  onSubLocationSelect?: (value: string) => void;
  onBackPress: () => void;
}

/** Fields for finding a store. */
export function StoreLocatorHeader({
  locationList,
  selectedLocation = '',
  locationLabel,
  onLocationSelect,
  isOmbrinIn = false,
  subLocationList = [],
  selectedSubLocation = '',
  subLocationLabel = '',
  onSubLocationSelect,
  onBackPress,
}: Props) {
  const { t } = useTranslation();
  const look = { iconSize: 16, iconColor: theme.colors.aquaTwo };
  return (
    <>
      <NavToolbar
        title={t('discovery:storeLocator')}
        testIdTitle="txtHeading"
        displayBackArrow
        onBackPress={onBackPress}
      />
      <View style={styles.choices}>
        <PickerDropdown
          {...look}
          data={locationList}
          value={selectedLocation}
          placeholder={locationLabel}
          onDonePress={(value) => onLocationSelect(String(value))}
          testID="ddLocation"
        />
        {isOmbrinIn && (
          <PickerDropdown
            {...look}
            data={selectedLocation ? subLocationList : []}
            value={selectedSubLocation}
            placeholder={subLocationLabel}
            disable={!selectedLocation}
            onDonePress={(value) => onSubLocationSelect?.(String(value))}
            testID="ddTown"
          />
        )}
      </View>
    </>
  );
}

const styles = createStyles(({ colors }) => ({
  choices: { padding: 16, gap: 12, backgroundColor: colors.white },
}));
