import { CredentialStore } from '@/platform/CredentialStore';
import { patientStore } from './patientStore';

/** Small secrets by name: this root's own, and those that the host app reads. */
export const credentials = patientStore({
  read: (name) => CredentialStore.get(name),
  write: (name, text) => (text ? CredentialStore.set(name, text) : CredentialStore.remove(name)),
});
