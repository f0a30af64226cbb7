import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Device } from '@/platform/Device';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';

/** Version of the app. Developers' builds of the Broadleaf root also open their settings. */
export function AppVersion() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  return (
    <>
      {!isHybris && ConfigHelper.isDebugMode && (
        <Button
          type="link"
          size="small"
          title={t('myAccount:developer')}
          onPress={() => navigation.navigate('developerScreen')}
          testIdButton="btnDeveloper"
        />
      )}
      <Text type="small" style={styles.version}>
        {t('myAccount:appVersion', { version: Device.appVersion })}
      </Text>
    </>
  );
}

const styles = createStyles(({ colors }) => ({ version: { textAlign: 'center', color: colors.gray } }));
