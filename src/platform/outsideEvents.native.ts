import { DeviceEventEmitter, NativeEventEmitter } from 'react-native';
import { hostModule } from './hostModule';

/**
 * Hears what the host's kits report. The press that starts the app comes before anybody listens: the module
 * `OutsideEvents` learns of each listener and hands over then what has waited for it.
 */
export function onOutsideEvent<Facts>(name: string, take: (facts: Facts) => void): () => void {
  const host = hostModule('OutsideEvents');
  const events = (host ? new NativeEventEmitter(host) : DeviceEventEmitter).addListener(name, take);
  return () => events.remove();
}
