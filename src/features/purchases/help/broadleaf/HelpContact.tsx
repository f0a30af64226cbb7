import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { NavigationRow } from '@/components/list/NavigationRow';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { callCustomerCare } from '@/navigation/callCustomerCare';
import { createStyles } from '@/theme/createStyles';

interface Props {
  openChat?: () => void;
  onWrite: () => void;
}

/** Contacts for questions that the answers don't solve. */
export function HelpContact({ openChat, onWrite }: Props) {
  const { t } = useTranslation();
  return (
    <View testID="helpContact">
      {openChat && (
        <View style={styles.part}>
          <Text role="heading" type="medium" textType="bold">
            {t('myAccount:NeedAQuick')}
          </Text>
          <Text isQuiet>{t('myAccount:ourChatSupport')}</Text>
          <Button
            title={t('myAccount:chatWithUs')}
            textType="bold"
            onPress={openChat}
            testIdButton="btnChatWithUs"
          />
        </View>
      )}
      <View style={styles.part}>
        <Text role="heading" type="medium" textType="bold">
          {t('myAccount:stillUnableToResolve')}
        </Text>
        {ConfigHelper.isSupportCallAvailable() && <Text isQuiet>{t('myAccount:callsAvailable')}</Text>}
      </View>
      {ConfigHelper.isSupportCallAvailable() && (
        <NavigationRow
          title={t('myAccount:contactOurSupport')}
          onPress={callCustomerCare}
          prefixTestId="helpCall_"
          isShowDivider
        />
      )}
      <NavigationRow title={t('screenTitle:writeToUsNow')} onPress={onWrite} prefixTestId="helpWrite_" />
    </View>
  );
}

const styles = createStyles(({ layout }) => ({
  part: { gap: 8, padding: layout.screenPadding },
}));
