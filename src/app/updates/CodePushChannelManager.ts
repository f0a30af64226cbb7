import { getConceptName } from '@/config/build';
import type { ConceptCode } from '@/config/countries';
import { BuildConfig } from '@/platform/BuildConfig';
import { Device } from '@/platform/Device';
import { deploymentKey } from '@/platform/deploymentKey';
import { appRoot, isHybris } from '@/root';

const CHANNELS = { debug: 'staging', prodStage: 'prodStaging', release: 'production' } as const;
const WITHOUT_UPDATES: ConceptCode[] = ['ombrin', 'fennick'];
if (isHybris) WITHOUT_UPDATES.push('voltari');

/** Knows from where this build gets its updates. */
export const CodePushChannelManager = {
  /** The deployment's key; nothing for a concept or a scheme that has none. */
  getCodePushChannel(): string | undefined {
    const channel = CHANNELS[BuildConfig.SCHEME];
    const concept = getConceptName();
    if (!channel || WITHOUT_UPDATES.includes(concept)) return undefined;
    return deploymentKey(`${appRoot}/${concept}/${channel}/${Device.os}`);
  },
};
