import { check, type Permission, type PermissionStatus, requestMultiple } from 'react-native-permissions';

/** The shopper's answer to a prompt of the phone. The first name decides; Android may need others in the same prompt. */
export function phonePermission(...names: [Permission, ...Permission[]]) {
  /** Android tells only in the answer to a request that it will show no further prompt. */
  let isBlocked = false;
  return {
    /** Doesn't ask the shopper. */
    async check(): Promise<PermissionStatus> {
      const status = await check(names[0]);
      return status === 'denied' && isBlocked ? 'blocked' : status;
    },
    async request(): Promise<PermissionStatus> {
      const status = (await requestMultiple(names))[names[0]];
      isBlocked = status === 'blocked';
      return status;
    },
  };
}
