import { Logger } from '@/utils/Logger';
import { areTabsShown } from './deepLinks';
import { NavigationUtils } from './NavigationUtils';

let instance: DeeplinkHandler | undefined;

/** Holds a link that comes from outside until the home screen takes it. A newer one takes its place. */
export class DeeplinkHandler {
  /** The held address. */
  deeplink?: string;

  static getInstance(): DeeplinkHandler {
    instance ??= new DeeplinkHandler();
    return instance;
  }

  init(): void {}
  setDeeplinkURL(url: string): void {
    this.deeplink = url;
  }
  get hasDeeplink(): boolean {
    return Boolean(this.deeplink);
  }
  /** While the launch is under way the link waits for the home screen. */
  handleDeeplinkURL(url: string): void {
    this.setDeeplinkURL(url);
    if (areTabsShown()) this.handleDeeplinkIfAny();
  }
  handleDeeplinkIfAny(): void {
    const { deeplink } = this;
    if (!deeplink) return;
    this.deeplink = undefined;
    NavigationUtils.onDeepLinkPress(deeplink, 'ACTIVE').catch((error) =>
      Logger.warn('The link could not be opened', error),
    );
  }
}

/** The home screen is ready for links. */
export const openHeldLink = (): void => DeeplinkHandler.getInstance().handleDeeplinkIfAny();
