import { acceptedFields } from '@/store/acceptedFields';

type Fields = Record<string, unknown>;

const changes = acceptedFields('profile');

/** What this phone has changed in the shopper's own record, by the names that the back end's record has. */
export const profileChanges = {
  ...changes,
  /** Notes what was saved in the profile. */
  noteSaved: <Answer>(request: Promise<Answer>, fields: Fields = {}): Promise<Answer> =>
    changes.noteAfter(request, () => {
      const { firstName, lastName, gender, dateOfBirthDay, dateOfBirthMonth, attributes } = fields;
      const fullName = `${firstName} ${lastName}`.trim();
      const names = firstName ? { firstName, lastName, fullName } : {};
      return { ...names, gender, dateOfBirthDay, dateOfBirthMonth, attributes };
    }),
};
