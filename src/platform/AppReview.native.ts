import { hostModule } from './hostModule';

interface Host {
  rate(options: object): Promise<boolean>;
}

/** The phone's own question for stars. It may decide not to show one. */
export const AppReview = {
  async ask(appleAppId: string): Promise<boolean> {
    const options = {
      AppleAppID: appleAppId,
      preferInApp: true,
      inAppDelay: 5,
      openAppStoreIfInAppFails: false,
    };
    return (await hostModule<Host>('RNRate')?.rate(options)) ?? false;
  },
};
