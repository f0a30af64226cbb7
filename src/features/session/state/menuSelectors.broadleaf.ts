import { weakMapMemoize } from '@reduxjs/toolkit';
import { isTilloRevamp } from '@/components/base/useTokenLook';
import { configuration } from '@/config/configuration';
import { accountMenus as menus } from '@/features/account/broadleaf/accountMenus';
import { I18nService } from '@/i18n/I18nService';

/** The menus of the account screen: the same list until its text or a setting can be another. */
export function menuSelectors<State>(isSignedIn: (state: State) => boolean) {
  /** Language and configuration stand outside the store, so that its state alone cannot tell. */
  function menu<Menu>(build: (flag: boolean) => Menu, flagOf: (state: State) => boolean = () => false) {
    const made = weakMapMemoize((flag: boolean, _language: string, _settings: object) => build(flag));
    return (state: State): Menu => made(flagOf(state), I18nService.locale, configuration.current());
  }

  return {
    getMyAccountNavigation: menu(menus.getMyAccountNavigation),
    getMyAccountSubHeaderNavigation: menu(menus.getMyAccountSubHeaderNavigation),
    getMyAccountPaymentNavigation: menu(menus.getMyAccountPaymentNavigation),
    getMyAccountUtilitiesNode: menu(menus.getMyAccountUtilitiesNode),
    getStaticNavNodes: menu(menus.getStaticMyAccountNavigation),
    getSupportNavNodes: menu(menus.getSupportMyAccountNavigation),
    getMyOvantiNavigation: menu(menus.getMyOvantiNavigation, isSignedIn),
    getMyAccountHelp: menu(menus.myAccountFAQs, isTilloRevamp),
    getMyAccountAboutZento: menu(menus.myAccountAboutUs, isTilloRevamp),
  };
}
