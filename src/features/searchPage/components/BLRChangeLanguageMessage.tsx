import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { I18nService } from '@/i18n/I18nService';
import { LanguageUtils } from '@/i18n/LanguageUtils';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { isArabicText } from '@/utils/isArabicText';

/** The message is shown once in each start of the app. */
let wasAnswered = false;
let wasReported = false;

const { trackGa4CustomEvent } = AnalyticsServiceHelper;

/** Going on with the search counts as having seen the message. */
export const suppressLanguageMessage = (): void => {
  wasAnswered = true;
};

const LETTERS = /\p{L}/u;

const isOtherLanguage = (text: string): boolean =>
  LETTERS.test(text) && isArabicText(text) !== I18nService.isRTL;

/** Suggests the other language: this engine knows the products' names in one language only. */
export function BLRChangeLanguageMessage({ searchString }: { searchString: string }) {
  const { t } = useTranslation();
  const [, setClosed] = useState(false);
  const isShown =
    !wasAnswered && ConfigHelper.shouldShowBLRLanguageWarning() && isOtherLanguage(searchString);
  useEffect(() => {
    if (!isShown || wasReported) return;
    wasReported = true;
    trackGa4CustomEvent('language_switch_viewed');
  }, [isShown]);
  if (!isShown) return null;

  const change = async () => {
    // The app restarts in the other language.
    await trackGa4CustomEvent('language_switch_clicked');
    await LanguageUtils.changeLanguage();
  };
  const close = () => {
    trackGa4CustomEvent('language_switch_closed');
    suppressLanguageMessage();
    setClosed(true);
  };
  return (
    <View style={styles.notice} role="status" testID="languageMessage">
      <Text type="small" style={styles.text}>
        {t('discovery:otherLanguage')}
      </Text>
      <Button
        type="link"
        size="small"
        title={t('myAccount:changeLanguage')}
        onPress={change}
        testIdButton="btnChangeLanguage"
      />
      <FontIcon
        name="clear"
        size={12}
        aria-label={t('discovery:close')}
        onPress={close}
        testID="btnCloseMessage"
      />
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: layout.screenPadding,
    backgroundColor: colors.whiteSmoke,
  },
  text: { flex: 1 },
}));
