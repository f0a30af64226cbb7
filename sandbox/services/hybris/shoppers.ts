export interface Shopper {
  uid: string;
  password: string;
  firstName: string;
  lastName: string;
}

/** Until the catalogue has shoppers of its own. */
const known: Shopper[] = [
  { uid: 'mona@example.com', password: 'Mona2024!', firstName: 'Mona', lastName: 'Haddad' },
  { uid: 'omar@example.com', password: 'Omar2024!', firstName: 'Omar', lastName: 'Saleh' },
];

export const findShopper = (uid = ''): Shopper | undefined =>
  known.find((shopper) => shopper.uid === uid.trim().toLowerCase());
