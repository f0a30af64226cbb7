import { DeviceEventEmitter, NativeEventEmitter } from 'react-native';
import { hostModule } from './hostModule';

/**
 * Listens to the host's kits. The press that starts the app comes before any listener, so the module `OutsideEvents`
 * keeps early events and sends them once a listener registers.
 */
export function onOutsideEvent<Facts>(name: string, take: (facts: Facts) => void): () => void {
  const host = hostModule('OutsideEvents');
  const events = (host ? new NativeEventEmitter(host) : DeviceEventEmitter).addListener(name, take);
  return () => events.remove();
}
