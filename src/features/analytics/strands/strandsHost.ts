import { outsideClient } from '@/api/outsideClient';
import { ConfigHelper } from '@/config/ConfigHelper';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { getEngineUserId } from '../services/installationIds';
import { identityNow } from '../trackers/identity';

/** The member who has signed in since the start, if any. */
let member = '';
const memberNow = (): string => member || (identityNow()?.id ?? '');

/** Members are known by their number, everybody else by the installation. */
export const strandsUser = {
  read: async (): Promise<string> => memberNow() || getEngineUserId(),
  /** The id from before this sign-in. */
  idBeforeSignIn: async (): Promise<string> => member || getEngineUserId(),
  isMember: (): boolean => memberNow() !== '',
  set(id: string): void {
    member = id;
  },
};

export type Parameter = readonly [name: string, value: string];

/** Calls India's recommendation service. Its answer tells of failures. Parameters may repeat a name. */
export async function askStrands<Result extends object>(
  path: string,
  parameters: readonly Parameter[] = [],
): Promise<Result | undefined> {
  const { appId } = ConfigHelper.getStrandsConfig();
  const query = [['apid', appId], ['user', await strandsUser.read()], ...parameters]
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');
  const answer = await outsideClient(`${ConfigHelper.getStrandsUrl()}/api2`).get<{
    result?: Result & { code: number };
  }>(`${path}?${query}`);
  if (answer?.result && Number(answer.result.code) !== 1) return answer.result;
  Logger.error('Strands has no answer', { path });
  return undefined;
}

/** Reports to the engine. Nothing waits for it or fails with it. */
export const tellStrands = (name: string, parameters: readonly Parameter[]): Promise<unknown> =>
  askStrands(`/event/${name}`, parameters).catch((error) =>
    Logger.error('Strands was not told of an event', { name, reason: messageOf(error) }),
  );
