import { call, put } from 'redux-saga/effects';
import { ConfigHelper } from '@/config/ConfigHelper';
import { Profile } from '@/features/account/models/Profile';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { readModel } from '@/models/model';
import { CrashReporter } from '@/platform/CrashReporter';
import { StorageService } from '@/storage/StorageService';
import { getState } from '@/store/getState';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { UserRepository } from '../services/UserRepository';
import { UserActions } from './UserActions';
import { UserSelector } from './UserSelector';

type Steps = Generator<unknown, void, never>;

export interface ProfileResponse {
  profile: Profile;
}

/** Loads the profile and its overview in parallel. Without a new overview, the present one stays. */
export async function requestProfile(): Promise<ProfileResponse> {
  const request = {
    params: {
      appId: ConfigHelper.getAppId(),
      cbccOnboardFlag: await StorageService.getCbccApprovalOnboardingModalShown(),
      fields: 'DEFAULT',
    },
  };
  const [record, overview] = await Promise.all([
    UserRepository.getProfile(request),
    UserRepository.getProfileOverview(request).catch(() => UserSelector.getUserProfile(getState())?.overview),
  ]);
  const email = record.email || record.displayUid || record.uid;
  if (!email) throw new Error('The response holds no profile');
  const profile = readModel(Profile, { ...record, email });
  profile.overview = overview;
  return { profile };
}

const yesOrNo = (isTrue: boolean): string => (isTrue ? 'yes' : 'no');

/** Facts about the shopper that analytics may have. Empty ones are left out. */
function dimensionsOf({ overview }: Profile, signInType: string): [key: string, value: string][] {
  const dimensions: [string, string][] = [
    ['phone_profile', overview ? yesOrNo(overview.isUserProfilePhoneVerified) : ''],
    ['ovanti_ok_to_redeem', overview?.loyalty ? yesOrNo(overview.loyalty.okToRedeem === true) : ''],
    ['ovanti_linked_status', overview?.userLinkStatusForAnalytics ?? ''],
    ['sign_in_type', signInType],
    ['login_status', 'logged_in'],
  ];
  return dimensions.filter(([, value]) => value !== '');
}

function* reportProfile(profile: Profile, isFromSignIn: boolean): Steps {
  const { overview, loyaltyCardNumber } = profile;
  AnalyticsServiceHelper.trackUserProfileInfo({ profile, isFromSignIn });
  if (overview?.customerId) {
    AnalyticsServiceHelper.trackUserID({ value: overview.customerId });
    yield call(CrashReporter.setAttribute, 'USER_ID', overview.customerId);
  }
  const signInType: string = yield call(StorageService.getSignInType);
  for (const [key, value] of dimensionsOf(profile, signInType)) {
    AnalyticsServiceHelper.setCustomDimension({ key, value });
  }
  if (!loyaltyCardNumber) return;
  AnalyticsServiceHelper.trackLoyaltyID({ value: loyaltyCardNumber });
  yield call(RecommendationsService.engine.sendOvantiIdToMonetateEngine, loyaltyCardNumber);
}

export function* runProfileSteps({ profile }: ProfileResponse, isFromSignIn: boolean): Steps {
  yield put(UserActions.fetchUserSegmentation());
  try {
    yield call(StorageService.setUserHash, profile.userGroupsHashString);
    yield* reportProfile(profile, isFromSignIn);
  } catch (error) {
    Logger.error('Failed to fetch Profile Overview', messageOf(error));
  }
}
