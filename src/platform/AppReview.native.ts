import { hostModule } from './hostModule';

/** The phone's own question for stars. It may decide not to show one. */
export const AppReview = {
  async ask(appleAppId: string): Promise<boolean> {
    const options = {
      AppleAppID: appleAppId,
      preferInApp: true,
      inAppDelay: 5,
      openAppStoreIfInAppFails: false,
    };
    return (await hostModule('RNRate')?.rate(options)) ?? false;
  },
};
