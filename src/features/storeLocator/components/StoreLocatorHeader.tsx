import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { PickerDropdown } from '@/components/form/PickerDropdown';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

type Choice = ComponentProps<typeof PickerDropdown>;

interface Props {
  region: Choice;
  /** Only where stores are found by state and town. */
  town?: Choice;
  onBackPress: () => void;
}

/** Fields for finding a store. */
export function StoreLocatorHeader({ region, town, onBackPress }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <NavToolbar
        title={t('discovery:storeLocator')}
        testIdTitle="txtHeading"
        displayBackArrow
        onBackPress={onBackPress}
      />
      <View style={styles.choices}>
        <PickerDropdown iconColor={theme.colors.aquaTwo} {...region} testID="ddLocation" />
        {town && <PickerDropdown iconColor={theme.colors.aquaTwo} {...town} testID="ddTown" />}
      </View>
    </>
  );
}

const styles = createStyles(({ colors }) => ({
  choices: { padding: 16, gap: 12, backgroundColor: colors.white },
}));
