import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { Accordion } from '@/components/list/Accordion';
import { FontIcon } from '@/components/text/FontIcon';
import { GradientMaskedText } from '@/components/text/GradientMaskedText';
import { Text } from '@/components/text/Text';
import { addScheme } from '@/config/addScheme';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import type { CardContent } from '../CardContent';
import { CbccHeaderText } from './CbccHeaderText';

interface Props<Part extends keyof CardContent> {
  data: CardContent[Part];
  /** The button to apply. */
  children?: ReactNode;
}

export function CbccHeaderSection({ data: { bannerUrl, ...words } = {}, children }: Props<'cbccHeaderdata'>) {
  const { t } = useTranslation();
  return (
    <View style={styles.section}>
      <GradientMaskedText textType="bold" style={styles.middle}>
        {t('myAccount:nordanCreditCard')}
      </GradientMaskedText>
      <CbccHeaderText {...words} />
      <Picture source={addScheme(bannerUrl?.web)} resizeMode="contain" style={styles.card} />
      {children}
    </View>
  );
}

const TermsApply = () => {
  const { t } = useTranslation();
  return (
    <Text type="small" style={[styles.middle, styles.quiet]}>
      {t('myAccount:termsAndConditionsApply')}
    </Text>
  );
};

export function CbccKeyBenefitsSection({
  data: { benefits = [], ...words } = {},
}: Props<'cbccKeybenifitsdata'>) {
  const describedBenefits = benefits.filter(({ title, description }) => title || description);
  if (describedBenefits.length === 0) return null;
  return (
    <View style={styles.section}>
      <CbccHeaderText {...words} />
      <View style={styles.benefits}>
        {describedBenefits.map(({ title, description }, at) => (
          <View key={at} style={styles.benefit}>
            <View style={styles.mark}>
              <FontIcon name="check" size={20} color={theme.colors.goldenYellow1} />
            </View>
            <Text textType="bold" style={styles.ink}>
              {title}
            </Text>
            <Text type="small" style={styles.quiet}>
              {description}
            </Text>
          </View>
        ))}
      </View>
      <TermsApply />
    </View>
  );
}

export function CbccFavouriteBrandsSection({
  data: { brandGifUrl, bannerUrl, bannerText, ...words } = {},
  children,
}: Props<'favoriteBrandsData'>) {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.section}>
      <CbccHeaderText {...words} />
      {/* Two rows of passing brand logos, as animated pictures. */}
      <View style={styles.strips}>
        {[brandGifUrl?.brandLogoLeft, brandGifUrl?.brandLogoRight].map(
          (strip) =>
            strip && (
              <Picture
                key={strip}
                source={`${addScheme(strip)}_${ConfigHelper.getLanguage()}`}
                resizeMode="contain"
                style={[styles.strip, { width }]}
              />
            ),
        )}
      </View>
      <Picture source={addScheme(bannerUrl?.apps)} style={styles.wide} />
      <Text type="large" textType="bold" style={[styles.middle, styles.ink]}>
        {bannerText}
      </Text>
      {children}
    </View>
  );
}

/** Editors' texts have extra spaces where lines were once broken. */
const collapseSpaces = (text = ''): string => text.replace(/\s+/g, ' ').trim();

export const CbccFaqSection = ({ data: { faqs = [], bannerUrl, ...words } = {} }: Props<'faqData'>) => (
  <View style={styles.section}>
    <CbccHeaderText {...words} />
    <View style={styles.wideText}>
      <Accordion
        sections={faqs.map(({ title = '', description }) => ({
          title,
          content: <Text>{collapseSpaces(description)}</Text>,
        }))}
      />
    </View>
    <Picture source={addScheme(bannerUrl?.apps)} style={styles.banner} />
  </View>
);

export const CbccApplyFooterSection = ({ data = {}, children }: Props<'closingData'>) => (
  <View style={styles.section}>
    <CbccHeaderText {...data} />
    {children}
    <TermsApply />
  </View>
);

const styles = createStyles(({ colors, layout }) => ({
  section: { gap: 20, alignItems: 'center', paddingHorizontal: layout.screenPadding },
  middle: { textAlign: 'center' },
  ink: { color: colors.white },
  quiet: { color: colors.lightGray },
  card: { width: '100%', height: 210 },
  benefits: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, justifyContent: 'space-between' },
  benefit: { width: '48.5%', gap: 6, padding: 14, borderRadius: 16, backgroundColor: '#FFFFFF14' },
  mark: { alignSelf: 'flex-start' },
  strips: { gap: 12, marginHorizontal: -layout.screenPadding },
  strip: { height: 56 },
  wide: { width: '100%', height: 330, borderRadius: 16 },
  wideText: { alignSelf: 'stretch' },
  banner: { width: '100%', height: 200, borderRadius: 16 },
}));
