import type { Profile } from '@/features/account/models/Profile';

export interface ProfileChange
  extends Pick<Profile, 'firstName' | 'lastName' | 'gender' | 'dateOfBirthDay' | 'dateOfBirthMonth'> {
  /** Without the dialling code; left out when it stays. */
  mobileNumber?: string;
}
