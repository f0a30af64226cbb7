import { useState } from 'react';
import { View } from 'react-native';
import { LinkText } from '@/components/text/LinkText';
import { Text } from '@/components/text/Text';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { priceText } from '@/utils/priceText';
import { pricesOf } from '../choiceFacts';
import type { HeadingFacts } from '../pageFacts';
import { CrestleInfoModal } from './CrestleInfoModal';

/** Shows the price for paying members to everybody else. */
export function MemberPrice({ page: { choice }, navigation }: HeadingFacts) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const price = choice ? pricesOf(choice).memberPrice : 0;
  if (price <= 0) return null;
  return (
    <View style={styles.strip}>
      <View style={styles.row} testID="crestlePriceSection">
        <Text>
          {t('checkOut:crestleGetThis')} <Text textType="bold">{priceText(price)}</Text>{' '}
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
        onPress={() => setOpen(true)}
        style={styles.link}
        testID="learnMoreCrestleBtn"
      >
        {t('common:moreInformation')}
      </LinkText>
      {isOpen && (
        <CrestleInfoModal
          onClose={() => setOpen(false)}
          onJoin={() => {
            setOpen(false);
            navigation.navigate('crestleLanding');
          }}
        />
      )}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  strip: { gap: 4 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
  logo: { width: 35, height: 20 },
  link: { color: colors.primaryColor },
}));
