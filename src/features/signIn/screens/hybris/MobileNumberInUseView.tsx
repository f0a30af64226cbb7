/*
 * Shows the number in question with a button to take it over and one to cancel. It has no state of
 * its own: both presses go straight to the callbacks. The number is embedded as left-to-right
 * text, so that its digits and code keep their order on a right-to-left page.
 */
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { LocaleService } from '@/i18n/LocaleService';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { StringUtils } from '@/utils/StringUtils';
import { inCapitals } from '../../components/inCapitals';

interface Props {
  mobileNumber: string;
  onUpdatePress: () => void;
  onCancelPress: () => void;
}

export function MobileNumberInUseView({ mobileNumber, onUpdatePress, onCancelPress }: Props) {
  const { t } = useTranslation();
  // Without a number there is nothing to decide, so not even the buttons appear. The hook has to
  // stay above this return, as React needs the same hooks on every render.
  if (!mobileNumber) return null;
  const number = `${LocaleService.current().isdCode} ${mobileNumber}`;
  return (
    <View style={styles.view}>
      <Text style={[styles.centred, styles.quiet]}>{t('myAccount:mobileNumberAlreadyInUse')}</Text>
      <Text type="medium" textType="bold" style={styles.centred}>
        {StringUtils.getLTRUnicodeEmbededText(number)}
      </Text>
      <Button
        title={inCapitals(t('common:updateMyMobileNumber'))}
        onPress={onUpdatePress}
        testIdButton="btnUpdateNumber"
      />
      <Button
        type="ghost"
        title={inCapitals(t('common:cancel'))}
        onPress={onCancelPress}
        testIdButton="btnCancelUpdate"
      />
    </View>
  );
}

/**
 * The top padding grows with the screen: a viewport 800 high gives 80.
 */
const styles = createStyles(({ colors, viewport }) => ({
  view: { gap: 12, paddingTop: viewport.height * 0.1 },
  centred: { textAlign: 'center' },
  quiet: { color: colors.gray },
}));
