import { useState } from 'react';
import { View } from 'react-native';
import { HtmlText } from '@/components/html/HtmlText';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { LinkText } from '@/components/text/LinkText';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { addressInDesign } from '@/navigation/links/addressInDesign';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';
import { isGiftCard, type PageFacts } from '../pageFacts';
import { Features } from './Features';
import { ProductOverviewDetails, sheetOf } from './ProductOverviewDetails';

/** Description of the chosen article with the beginning of its specification. A sheet shows all of it. */
export function Overview(facts: PageFacts) {
  const { article, side, page, isRevampedDesign } = facts;
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const { description = '', productAttributeDetails = [] } = article;
  const details = { ...sheetOf(facts), isRevampedDesign };
  const words = description !== '' && <HtmlText value={description} onLinkPress={page.openLink} />;
  const rules = addressInDesign(ConfigHelper.getGiftCardUrl, ConfigHelper.getGiftCardRevampUrl);
  const rulesTitle = t('giftCard:termsOfGiftCards');
  const openRules = isGiftCard(facts) ? page.pageOpener(rules, rulesTitle) : undefined;
  return (
    <View style={styles.block} testID="productOverview">
      <Text role="heading" textType="bold" type="medium" testID="txtOverviewHeading">
        {t('discovery:productOverview')}
      </Text>
      {words}
      {side.features.length > 0 && <Features features={side.features} />}
      <ProductOverviewDetails {...details} isInline />
      {productAttributeDetails.length > 0 && (
        <LinkText onPress={() => setOpen(true)} style={styles.link} testID="btnAllDetails">
          {t('discovery:allDetails')}
        </LinkText>
      )}
      {openRules && (
        <LinkText onPress={openRules} style={styles.link} testID="lnkGiftCardTerms">
          {rulesTitle}
        </LinkText>
      )}
      <BottomSheetModal
        isModalVisible={isOpen}
        onCloseModal={() => setOpen(false)}
        aria-label={t('discovery:productOverview')}
        testID="productSheet"
        content={
          <ScrollView contentContainerStyle={styles.sheet}>
            <Text role="heading" textType="bold" type="large">
              {facts.name}
            </Text>
            {words}
            <ProductOverviewDetails {...details} />
          </ScrollView>
        }
      />
    </View>
  );
}

const styles = createStyles(({ layout }) => ({
  block: { gap: 12 },
  link: { textDecorationLine: 'underline' },
  sheet: { gap: 20, paddingHorizontal: layout.screenPadding, paddingVertical: 16 },
}));
