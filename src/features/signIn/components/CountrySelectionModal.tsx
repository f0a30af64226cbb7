import { Touchable } from '@/components/button/Touchable';
import { TitledSheet } from '@/components/modal/TitledSheet';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { offeredCountries } from '@/features/session/offeredCountries';
import { LocaleService } from '@/i18n/LocaleService';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceGroup } from '@/platform/ChoiceGroup';
import { Picture } from '@/platform/Picture';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { changeCountry } from '../screens/changeCountry';

interface Props {
  isActive: boolean;
  closeModal: () => void;
}

/** The countries where this brand sells, as a sheet over the account's settings. */
export function CountrySelectionModal({ isActive, closeModal }: Props) {
  const { t } = useTranslation();
  const { language, country: current } = LocaleService.current();
  return (
    <TitledSheet
      isVisible={isActive}
      title={t('screenTitle:countrySelection')}
      onClose={closeModal}
      testID="countrySelection"
    >
      <ChoiceGroup role="radiogroup">
        {offeredCountries().map(({ country, logo, ...names }) => (
          <Touchable
            key={country}
            role="radio"
            aria-checked={country === current}
            onPress={() => changeCountry(country, closeModal)}
            style={styles.row}
            testID={`btnCountry_${country}`}
          >
            <Picture source={logo} resizeMode="contain" style={styles.flag} />
            <Text type="medium" style={styles.name}>
              {names[language]}
            </Text>
            {country === current && <FontIcon name="check" size={16} color={theme.colors.aquaTwo} />}
          </Touchable>
        ))}
      </ChoiceGroup>
    </TitledSheet>
  );
}

const styles = createStyles(({ colors }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 15,
    ...(isHybris
      ? { borderTopWidth: 0.5, borderColor: colors.saltPan }
      : { borderTopWidth: 1, borderColor: colors.silver }),
  },
  flag: { width: 24, height: 24 },
  name: { flex: 1 },
}));
