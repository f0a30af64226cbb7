import { View } from 'react-native';
import { DropdownView } from '@/components/form/DropdownView';
import type { Option } from '@/components/form/Option';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { useTranslation } from '@/i18n/useTranslation';
import { ColorUtils } from '@/theme/ColorUtils';
import { createStyles } from '@/theme/createStyles';
import { legible } from '@/theme/legible';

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
  const look = { iconSize: 16, iconColor: legible(ColorUtils.getPrimaryColor()) };
  return (
    <>
      <NavToolbar
        title={t('discovery:storeLocator')}
        testIdTitle="txtHeading"
        displayBackArrow
        onBackPress={onBackPress}
      />
      <View style={styles.choices}>
        <DropdownView
          {...look}
          data={locationList}
          value={selectedLocation}
          placeHolder={locationLabel}
          onDonePress={(value) => onLocationSelect(String(value))}
          testID="ddLocation"
        />
        {isOmbrinIn && (
          <DropdownView
            {...look}
            data={selectedLocation ? subLocationList : []}
            value={selectedSubLocation}
            placeHolder={subLocationLabel}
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
