import { ConfigHelper } from '@/config/ConfigHelper';
import { LocaleService } from '@/i18n/LocaleService';
import { BuildConfig } from '@/platform/BuildConfig';
import { Device } from '@/platform/Device';
import { askKit, tellKit } from '@/platform/OutsideKit';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { codeBundleId } from '@/utils/codeBundleId';
import { identityNow } from './identity';
import { kitTracker } from './kitTracker';

const KIT = 'Monitoring';

/** Addresses and answers contain private data, so the agent watches neither. The app reports failures itself. */
const SETTINGS = {
  analyticsEventEnabled: true,
  crashReportingEnabled: true,
  interactionTracingEnabled: false,
  networkRequestEnabled: false,
  networkErrorRequestEnabled: false,
  httpResponseBodyCaptureEnabled: false,
  loggingEnabled: false,
  webViewInstrumentation: false,
  nativeCrashReportingEnabled: false,
};

/** Watches the running app: where shoppers wait long, and which calls fail. */
export const monitoring = kitTracker(
  {
    Ga4Event({ event, eventData: { perfAction, perfValue } = {} }) {
      if (event !== 'performance' || !perfAction) return;
      tellKit(KIT, 'recordCustomEvent', 'PerformanceMetrics', perfAction, { timeTaken: Number(perfValue) });
    },
    PostHogTrackAPIError({ apiError, message = '' }) {
      if (!apiError?.path) return;
      const { path: url, method, status: statusCode = 0, errorTypes = [] } = apiError;
      tellKit(KIT, 'noticeNetworkFailure', {
        url,
        method,
        statusCode,
        message: [...errorTypes, message].join(' '),
      });
    },
  },
  {
    async start() {
      const { MONITORING_TOKEN: token } = BuildConfig;
      if (!token) return false;
      await askKit(KIT, 'start', token, SETTINGS, {
        applicationName: ConfigHelper.getConceptName(),
        appVersion: Device.appVersion,
        deviceID: await Device.getUniqueId(),
        isUserLoggedIn: identityNow() !== undefined,
        codePushID: codeBundleId,
        Platform: PlatformUtils.getPlatform(),
        Language: LocaleService.current().language,
      });
      return true;
    },
  },
);
