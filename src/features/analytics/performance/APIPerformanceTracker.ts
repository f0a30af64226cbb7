import { ConfigHelper } from '@/config/ConfigHelper';
import { Connectivity } from '@/platform/Connectivity';
import { isHybris } from '@/root';

interface TimedCall {
  endPoint: string;
  duration: number;
}

/** Adds the state of the network to the times of chosen endpoints. */
export const APIPerformanceTracker = {
  isTrackerEnabled: (): boolean => !isHybris && ConfigHelper.getAPIPerformanceTrackerConfig().isEnabled,
  shouldTrackEndpoint(url: string): boolean {
    const { trackAllTheAPIs, trackingEndpoints } = ConfigHelper.getAPIPerformanceTrackerConfig();
    return (
      trackAllTheAPIs ||
      Object.entries(trackingEndpoints).some(([part, isOn]) => Boolean(isOn) && url.includes(part))
    );
  },
  async enrichPayloadWithNetworkInfo<Call extends TimedCall>(call: Call) {
    const { includeNetworkInfo, slowRequestThresholdMs } = ConfigHelper.getAPIPerformanceTrackerConfig();
    return {
      ...call,
      isSlowResponse: call.duration > slowRequestThresholdMs,
      requestTimestamp: Date.now() - Math.max(call.duration, 0),
      ...(includeNetworkInfo && { networkInfo: await networkInfo() }),
    };
  },
};

async function networkInfo() {
  const { type, details } = await Connectivity.fetch();
  const networkDetails = (details ?? {}) as {
    cellularGeneration?: string;
    carrier?: string;
    strength?: number;
  };
  return {
    connectionType: type,
    effectiveConnectionType: networkDetails.cellularGeneration ?? '',
    carrier: networkDetails.carrier ?? '',
    wifiStrength: networkDetails.strength ?? '',
  };
}
