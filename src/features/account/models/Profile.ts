import { flag, model, one, text } from '@/models/model';
import { isHybris } from '@/root';
import { readName } from '@/utils/readName';
import { ProfileOverview } from './ProfileOverview';

/** The shopper's details. Each back end fills the fields that it knows. */
export class Profile extends model('Profile', {
  id: text(),
  uid: text(),
  displayUid: text(),
  name: text().withSetter(),
  /** The word for a shopper whose account was made without a name, as in "Hello, Shopper". */
  friendlyName: text(),
  email: text(),
  firstName: text(),
  lastName: text(),
  defaultPaymentAccountId: text(),
  mobileNumber: text().withSetter(),
  mobileNumberUnverified: text(),
  gender: text(),
  isdCode: text(),
  loyaltyCardNumber: text(),
  /** Broadleaf means the opposite: true says that the number is verified. */
  isMobileNumberVerificationRequired: flag(),
  dateOfBirthDay: text(),
  dateOfBirthMonth: text(),
  /** The groups by which content is chosen. */
  userGroupsHashString: text(),
  overview: one(() => ProfileOverview)
    .orNothing()
    .withSetter(),
  defaultCNCStoreCode: text(),
  crestleEndDate: text(),
  externalId: text(),
  phoneUsedByOtherCustomer: flag(),
  /** "email", or the name of the service whose account was used. */
  signInType: text(),
  dataProcessingConsent: flag(),
  receiveNewsletter: flag(),
  isAccountOkToDelete: flag().orNothing(),
  isAccountDeletionInProgress: flag(),
}) {
  static readonly unify = ({ name, ...record }: Record<string, unknown>) => {
    const { fullName, ...parts } = readName({ fullName: name, ...record });
    return { ...record, ...parts, name: fullName };
  };

  get isNumberConfirmed(): boolean {
    return this.isMobileNumberVerificationRequired !== isHybris;
  }
}
