import { BuildConfig } from '@/platform/BuildConfig';
import { Device } from '@/platform/Device';
import { deploymentKey } from '@/platform/deploymentKey';
import { isHybris } from '@/root';

const CHANNELS = { debug: 'staging', prodStage: 'prodStaging', release: 'production' } as const;
const ROOT = isHybris ? 'hybris' : 'bl';
const CONCEPTS = ['zento', 'dovrin', 'pellan', 'tillo', 'razzel', 'korvi', 'nuvella'];
if (!isHybris) CONCEPTS.push('voltari');

/** Knows from where this build gets its updates. */
export const CodePushChannelManager = {
  /** The deployment's key; nothing for a concept or a scheme that has none. */
  getCodePushChannel(): string | undefined {
    const channel = CHANNELS[BuildConfig.SCHEME];
    const concept = BuildConfig.CONCEPT.toLowerCase();
    if (!channel || !CONCEPTS.includes(concept)) return undefined;
    return deploymentKey(`${ROOT}/${concept}/${channel}/${Device.os}`);
  },
};
