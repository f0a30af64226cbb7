import { call, put } from 'redux-saga/effects';
import { ApiClientError } from '@/api/ApiClientError';
import { CommonService } from '@/api/CommonService';
import { HttpStatusCode } from '@/api/HttpConstants';
import { ConfigHelper } from '@/config/ConfigHelper';
import { Profile } from '@/features/account/models/Profile';
import { AnalyticsActions } from '@/features/analytics/state/AnalyticsActions';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { ObjectMapper } from '@/models/ObjectMapper';
import { CrashReporter } from '@/platform/CrashReporter';
import { StorageService } from '@/storage/StorageService';
import { messageOf } from '@/store/request';
import {
  GACustomDimensionKey as Key,
  GACustomDimensionValue as Value,
} from '@/utils/constants/gaCustomDimensions';
import { Logger } from '@/utils/Logger';
import { UserRepository } from '../services/UserRepository';
import { UserActions } from './UserActions';

type Steps = Generator<unknown, void, never>;

export interface ProfileAnswer {
  profile: Profile;
  message: string;
}

/** Loads the profile and its overview in parallel. */
export async function loadProfile(_state: object): Promise<ProfileAnswer> {
  const request = {
    pathParams: await CommonService.getUserBasePathParams(),
    params: {
      appId: ConfigHelper.getAppId(),
      cbccOnboardFlag: await StorageService.getCbccApprovalOnboardingModalShown(),
      fields: 'DEFAULT',
    },
  };
  const [answer, overview] = await Promise.all([
    UserRepository.getProfile(request),
    UserRepository.getProfileOverview(request),
  ]);
  const email = answer.email || answer.displayUid || answer.uid;
  if (!email) throw new Error('The answer holds no profile');
  const profile = ObjectMapper.deserialize(Profile, { ...answer, email });
  profile.overview = overview;
  return { profile, message: '' };
}

const yesOrNo = (isTrue: boolean): string => (isTrue ? Value.yes : Value.no);

/** Facts about the shopper that analytics may have. Empty ones are left out. */
function dimensionsOf({ overview }: Profile, signInType: string): [key: string, value: string][] {
  const dimensions: [string, string][] = [
    [Key.phoneProfile, overview ? yesOrNo(overview.isUserProfilePhoneVerified) : ''],
    [Key.ovantiOkToRedeem, overview?.loyalty ? yesOrNo(overview.loyalty.okToRedeem) : ''],
    [Key.ovantiLinkedStatus, overview?.userLinkStatusForAnalytics ?? ''],
    [Key.signInType, signInType],
    [Key.loginStatus, Value.loggedIn],
  ];
  return dimensions.filter(([, value]) => value !== '');
}

function* reportProfile(profile: Profile, isFromSignIn: boolean): Steps {
  const { overview, loyaltyCardNumber, userGroupsHashString } = profile;
  yield call(StorageService.setUserHash, userGroupsHashString);
  yield put(AnalyticsActions.trackUserProfileInfo({ profile, isFromSignIn }));
  if (overview?.customerId) {
    yield put(AnalyticsActions.trackUserID({ value: overview.customerId }));
    yield call(CrashReporter.setAttribute, 'USER_ID', overview.customerId);
  }
  const signInType: string = yield call(StorageService.getAnalyticsForUserType);
  for (const [key, value] of dimensionsOf(profile, signInType)) {
    yield put(AnalyticsActions.setCustomDimension({ key, value }));
  }
  if (!loyaltyCardNumber) return;
  yield put(AnalyticsActions.trackLoyaltyID({ value: loyaltyCardNumber }));
  yield call(RecommendationsService.engine.sendOvantiIdToMonetateEngine, loyaltyCardNumber);
}

export function* handleProfile({ profile }: ProfileAnswer, isFromSignIn: boolean): Steps {
  yield put(UserActions.fetchUserSegmentation());
  try {
    yield* reportProfile(profile, isFromSignIn);
  } catch (error) {
    Logger.error('Failed to fetch Profile Overview', messageOf(error));
  }
}

/** The launch didn't wait for the profile, so the back end may refuse the shopper only now. */
export function* handleProfileFailure(error: unknown): Steps {
  const isRefused =
    error instanceof ApiClientError && error.details.statusCode === HttpStatusCode.Unauthorized;
  if (isRefused && ConfigHelper.isAppLaunchAsyncEnabled()) {
    yield put(UserActions.logoutUser({ isRefused: true }));
  }
}
