import { Device } from '@/platform/Device';
import { ScriptUpdates } from '@/platform/ScriptUpdates';

/** Version of the running scripts: an update's, or the build's. */
export const codeBundleId = ScriptUpdates.running ?? Device.buildNumber;
