import { BuildConfig } from '@/platform/BuildConfig';
import { Device } from '@/platform/Device';
import { deploymentKey } from '@/platform/deploymentKey';
import { isHybris } from '@/root';

const CHANNELS = { debug: 'staging', prodStage: 'prodStaging', release: 'production' } as const;

type Channel = (typeof CHANNELS)[keyof typeof CHANNELS];
type DeploymentType = (channel: Channel) => { hybris?: string; bl?: string };

const ROOT = isHybris ? 'hybris' : 'bl';

/** A concept's deployments: for each channel the key of the phone that the app runs on. */
const deploymentType =
  (concept: string): DeploymentType =>
  (channel) => ({ [ROOT]: deploymentKey(`${ROOT}/${concept}/${channel}/${Device.os}`) });

export const ZentoDeploymentType = deploymentType('zento');
export const DovrinDeploymentType = deploymentType('dovrin');
export const PellanDeploymentType = deploymentType('pellan');
export const TilloDeploymentType = deploymentType('tillo');
export const RazzelDeploymentType = deploymentType('razzel');
export const KorviDeploymentType = deploymentType('korvi');
export const NuvellaDeploymentType = deploymentType('nuvella');
export const VoltariDeploymentType = deploymentType('voltari');

const deployments: Partial<Record<string, DeploymentType>> = {
  zento: ZentoDeploymentType,
  dovrin: DovrinDeploymentType,
  pellan: PellanDeploymentType,
  tillo: TilloDeploymentType,
  razzel: RazzelDeploymentType,
  korvi: KorviDeploymentType,
  nuvella: NuvellaDeploymentType,
  ...(!isHybris && { voltari: VoltariDeploymentType }),
};

/** Knows from where this build gets its updates. */
export const CodePushChannelManager = {
  /** The deployment's key; nothing for a concept or a scheme that has none. */
  getCodePushChannel(): string | undefined {
    const channel = CHANNELS[BuildConfig.SCHEME];
    const deployment = deployments[BuildConfig.CONCEPT.toLowerCase()];
    return channel && deployment?.(channel)[ROOT];
  },
};
