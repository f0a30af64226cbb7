import { hostModule } from './hostModule';

/** The phone's prompt for a rating. The phone may decide not to show it. */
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
