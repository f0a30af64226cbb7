import { ConfigHelper } from '@/config/ConfigHelper';
import { Logger } from '@/utils/Logger';
import { StringUtils } from '@/utils/StringUtils';
import { NavigationUtils } from './NavigationUtils';
import type { LinkParameters } from './openLink';

let instance: DeeplinkHandler | undefined;

const departmentPath = (url: string): string => url.slice(url.toLowerCase().indexOf('/department/'));

/** Holds a link that comes from outside until the home screen is there. A newer one takes its place. */
export class DeeplinkHandler {
  deeplinkURL?: string;
  deeplinkParams?: LinkParameters;
  /** Open from the first home screen on. */
  canTriggerDeeplink = false;

  static getInstance(): DeeplinkHandler {
    instance ??= new DeeplinkHandler();
    return instance;
  }

  init(): void {
    this.resetDeeplinkData();
    this.canTriggerDeeplink = false;
  }
  resetDeeplinkData(): void {
    this.deeplinkURL = undefined;
    this.deeplinkParams = undefined;
  }
  setDeeplinkURL(url?: string): void {
    this.deeplinkURL = url;
  }
  setDeeplinkParams(parameters?: LinkParameters): void {
    this.deeplinkParams = parameters;
  }
  setCanTriggerDeeplink(canTrigger: boolean): void {
    this.canTriggerDeeplink = canTrigger;
  }
  get hasDeeplink(): boolean {
    return Boolean(this.deeplinkURL);
  }

  handleDeeplinkURL(url: string, parameters?: LinkParameters): void {
    this.setDeeplinkURL(url);
    this.setDeeplinkParams(parameters);
    this.navigateToDeeplinkIfAny('active');
  }
  /** The home screen is ready for links. */
  resolveDeeplinkFromHomeIfAny(): void {
    this.setCanTriggerDeeplink(true);
    this.navigateToDeeplinkIfAny('inactive');
  }
  navigateToDeeplinkIfAny(appState: string): void {
    const { deeplinkURL: url, deeplinkParams: parameters } = this;
    if (!url) return;
    if (!this.shouldTriggerDeeplink(url)) {
      this.resetDeeplinkData();
      return;
    }
    // Also while the link waits: home then opens on that department at once.
    if (NavigationUtils.isDepartmentUrl(url) && ConfigHelper.isThemeSupport) {
      NavigationUtils.saveDepartment(departmentPath(url)).catch((error) =>
        Logger.warn('The department was not kept', error),
      );
    }
    if (!this.canTriggerDeeplink) return;
    this.resetDeeplinkData();
    NavigationUtils.handleDeepLinkPress(url, appState, undefined, parameters).catch((error) =>
      Logger.warn('The link could not be opened', error),
    );
  }
  /** Products and the sign-in are the same in every country; other pages have to be of this one. */
  shouldTriggerDeeplink(url: string): boolean {
    if (!url) return false;
    if (url.endsWith('/login') || url.includes('/p/')) return true;
    const plain = url.toLowerCase();
    const address = ConfigHelper.isUrlDecodingEnabled() ? StringUtils.safeDecodeURIComponent(plain) : plain;
    const country = ConfigHelper.getCountryCode();
    return address.includes(`/${country}/en/`) || address.includes(`/${country}/ar/`);
  }
}

/** The home screen is ready for links. */
export const openHeldLink = (): void => DeeplinkHandler.getInstance().resolveDeeplinkFromHomeIfAny();
