import { Logger } from '@/utils/Logger';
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
