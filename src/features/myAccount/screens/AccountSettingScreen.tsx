import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useBusyPress } from '@/components/button/useBusyPress';
import { NavigationRow } from '@/components/list/NavigationRow';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { LoadingSpinner } from '@/components/state/LoadingSpinner';
import { describeCountry, offeredCountries } from '@/features/session/offeredCountries';
import { AuthService } from '@/features/session/services/AuthService';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useHasPassword } from '@/features/session/useHasPassword';
import { CountrySelectionModal } from '@/features/signIn/components/CountrySelectionModal';
import { LanguageUtils } from '@/i18n/LanguageUtils';
import { LocaleService } from '@/i18n/LocaleService';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { shopperNow } from '@/store/shopperNow';
import { createStyles } from '@/theme/createStyles';
import { accountMenus, type MenuNode, openPlace } from '../accountMenus';
import { accountReports } from '../accountReports';
import { AccountPage } from '../components/AccountPage';
import { MenuCard } from '../components/MenuCard';
import { AccountService } from '../services/AccountService';

/** Permission for messages, and the ways to sign out or delete the account. */
export function AccountSettingScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const hasPassword = useHasPassword();
  const [isChoosingCountry, setChoosingCountry] = useState(false);
  const { country, language, hasMultilingualSupport } = LocaleService.current();
  const currentCountry = describeCountry(country);
  const canMove = offeredCountries().some((one) => one.country !== country);

  useEffect(() => {
    accountReports.reportSettingsView();
  }, []);

  const { isBusy, onPress: runWhileBusy } = useBusyPress((run: () => Promise<void>) =>
    run().catch(() => AlertHelper.error({})),
  );
  const deleteAccount = () =>
    runWhileBusy(async () => {
      accountReports.reportPress('Delete');
      const { mayDelete, isUnderWay } = await AccountService.deletionStatus();
      // A shopper who has left the page stays where they are.
      if (!navigation.isFocused()) return;
      // The back end decides in the end, so that only a clear no prevents it here.
      if (mayDelete !== false && !isUnderWay) {
        navigation.navigate('deleteMyAccount');
        return;
      }
      accountReports.reportDeletionRefusal();
      const reason = isUnderWay ? 'accDeletionInProgress' : 'deleteAccountOrderPendingFailureMsg';
      AlertHelper.showAlert('', t(`myAccount:${reason}`));
    });
  const signOut = () =>
    runWhileBusy(async () => {
      accountReports.reportPress('SignOut');
      const { status } = await AuthService.signOut();
      if (!status) AlertHelper.error({ message: t('myAccount:signOutFailed') });
      // The answer may be so late that somebody has signed in again.
      else if (!shopperNow()) AlertHelper.success({ message: t('myAccount:signOutWithCountrySwitch') });
    });

  const press = (node: MenuNode) => {
    accountReports.reportPress(node.navigationData);
    openPlace(node, navigation);
  };
  const chooseCountry = () => {
    accountReports.reportPress('ChangeCountry');
    setChoosingCountry(true);
  };
  const askForLanguage = () => {
    accountReports.reportPress('ChangeLanguage');
    AlertHelper.showAlert(
      t('myAccount:changeLanguageQuestion'),
      '',
      { text: t('common:continue'), onPress: LanguageUtils.changeLanguage },
      { text: t('common:cancel') },
    );
  };

  return (
    <AccountPage title={t('myAccount:settings')}>
      {isSignedIn && <MenuCard rows={accountMenus.personalSettings(hasPassword)} onPress={press} />}
      <MenuCard rows={accountMenus.messageSettings(isSignedIn)} onPress={press} />
      <View style={styles.card}>
        {canMove && (
          <NavigationRow
            title={t('myAccount:country')}
            imageSource={currentCountry.logo}
            rightText={currentCountry[language]}
            onPress={chooseCountry}
            isShowDivider={hasMultilingualSupport}
            prefixTestId="Country_"
          />
        )}
        {hasMultilingualSupport && (
          <NavigationRow
            title={t('myAccount:language')}
            description={t('myAccount:changeLanguage')}
            onPress={askForLanguage}
            prefixTestId="Language_"
          />
        )}
      </View>
      {isSignedIn && (
        <View style={styles.card}>
          <NavigationRow
            title={t('myAccount:deleteAccount')}
            titleStyle={styles.warning}
            isOnward={false}
            onPress={deleteAccount}
            testID="Delete"
          />
          <NavigationRow
            title={t('myAccount:signOut')}
            titleStyle={styles.warning}
            isOnward={false}
            onPress={signOut}
            testID="SignOut"
          />
        </View>
      )}
      <CountrySelectionModal isActive={isChoosingCountry} closeModal={() => setChoosingCountry(false)} />
      <LoadingSpinner visible={isBusy} />
    </AccountPage>
  );
}

const styles = createStyles(({ card, colors, layout }) => ({
  card: { ...card, padding: 0, marginHorizontal: layout.screenPadding, overflow: 'hidden' },
  warning: { color: colors.errorRed },
}));
