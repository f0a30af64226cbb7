import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { WebPagesModal } from '@/components/media/WebPagesModal';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { LinkText } from '@/components/text/LinkText';
import { Text } from '@/components/text/Text';
import { Card } from '@/components/wrappers/Card';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Picture } from '@/platform/Picture';
import { useOptionalData } from '@/store/useOptionalData';
import { createStyles } from '@/theme/createStyles';
import { priceText } from '@/utils/priceText';
import { charity } from './charity';

interface Props {
  donation: number;
  isChanging: boolean;
  awaitChange: (change: Promise<void>) => Promise<string>;
  isOrderUnsent: () => boolean;
}

const LOGO = 28;

/** Lets the shopper add a donation. A second press removes it, and so does leaving the payment step. */
export function CharityDonationCard({ donation, isChanging, awaitChange, isOrderUnsent }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const partner = useOptionalData(
    async () => charity?.loadPartner(),
    ConfigHelper.isCharityDonationEnabled() ? 'all' : '',
  );
  const [isPageOpen, setPageOpen] = useState(false);
  const [logoShape, setLogoShape] = useState(1);
  const removeDonation = useEffectEvent(() => {
    if (partner && isOrderUnsent()) charity?.setDonation(partner, 0).catch(() => {});
  });
  useEffect(() => navigation.addListener('beforeRemove', () => removeDonation()), [navigation]);
  if (!charity || !partner?.prices?.length) return null;

  const { setDonation } = charity;

  async function changeDonation(amount: number): Promise<void> {
    const failure = await awaitChange(setDonation(partner!, amount === donation ? 0 : amount));
    if (failure) AlertHelper.error({ message: failure });
  }
  return (
    <Card title={t('checkOut:donationTitle')} testID="charityDonation">
      <View style={styles.words}>
        <View style={styles.head}>
          {Boolean(partner.logo) && (
            <Picture
              source={partner.logo!}
              resizeMode="contain"
              onLoad={({ width, height }) => setLogoShape(width / height)}
              style={[styles.logo, { width: Math.min(LOGO * logoShape, 3 * LOGO) }]}
            />
          )}
          <Text textType="medium" type="medium" style={styles.name}>
            {partner.name}
          </Text>
        </View>
        <Text isQuiet>{partner.headLine}</Text>
        {Boolean(partner.descriptionLink) && (
          <LinkText
            type="small"
            style={styles.link}
            onPress={() => setPageOpen(true)}
            testID="btnAboutCharity"
          >
            {t('checkOut:aboutCharity', { name: partner.name })}
          </LinkText>
        )}
      </View>
      <View style={styles.chips}>
        {partner.prices.map(({ value }) => {
          const isChosen = value === donation;
          return (
            <Touchable
              key={value}
              role="checkbox"
              aria-checked={isChosen}
              aria-label={priceText(value)}
              disabled={isChanging}
              onPress={() => changeDonation(value)}
              style={[styles.chip, isChosen && styles.chosen]}
              testID={`donation_${value}`}
            >
              <Text
                textType={isChosen ? 'bold' : 'regular'}
                isQuiet={!isChosen}
                style={isChosen && styles.own}
              >
                {priceText(value)}
              </Text>
            </Touchable>
          );
        })}
      </View>
      <Text type="small" isQuiet>
        {t('checkOut:donationNote')}
      </Text>
      {isPageOpen && (
        <WebPagesModal
          pages={[{ title: partner.name, url: partner.descriptionLink ?? '' }]}
          onClose={() => setPageOpen(false)}
        />
      )}
    </Card>
  );
}

const styles = createStyles(({ colors, form }) => ({
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { gap: 4 },
  name: { flexShrink: 1 },
  logo: { height: LOGO },
  link: { textDecorationLine: 'underline' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: {
    ...form.choice,
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 22,
  },
  chosen: form.chosen,
  own: { color: colors.aquaTwo },
}));
