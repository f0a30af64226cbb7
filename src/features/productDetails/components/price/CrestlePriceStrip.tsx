import { View } from 'react-native';
import { LinkText } from '@/components/text/LinkText';
import { Text } from '@/components/text/Text';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { priceText } from '@/utils/priceText';

interface Props {
  /** Price of the chosen article for members. */
  amount?: number;
  isCrestleUser: boolean;
  onCrestleLearnMoreClick?: () => void;
}

/** Shows the members' price to everybody else. */
export function CrestlePriceStrip({ amount = 0, isCrestleUser, onCrestleLearnMoreClick }: Props) {
  const { t } = useTranslation();
  if (isCrestleUser || amount <= 0) return null;
  return (
    <View style={styles.strip}>
      <View style={styles.row} testID="crestlePriceSection">
        <Text>
          {t('checkOut:crestleGetThis')} <Text textType="bold">{priceText(amount)}</Text>{' '}
          {t('checkOut:crestleWith')}
        </Text>
        <Picture
          source={Images.crestleLogo}
          resizeMode="contain"
          style={styles.logo}
          testID="imgCrestleLogo"
        />
        {/* Arabic names the membership before its logo. */}
        {I18nService.select({ ltr: <Text>{t('checkOut:memberShip').toLowerCase()}</Text> })}
      </View>
      <LinkText
        textType="bold"
        onPress={onCrestleLearnMoreClick}
        style={styles.link}
        testID="learnMoreCrestleBtn"
      >
        {t('common:moreInformation')}
      </LinkText>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  strip: { gap: 4 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
  logo: { width: 35, height: 20 },
  link: { color: colors.primaryColor },
}));
