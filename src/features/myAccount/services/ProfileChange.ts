import type { Profile } from '@/features/account/models/Profile';

export interface ProfileChange
  extends Pick<Profile, 'firstName' | 'lastName' | 'gender' | 'dateOfBirthDay' | 'dateOfBirthMonth'> {
  /** The number without its dialling code; left out when it stays the same. */
  mobileNumber?: string;
}
