import { special } from '../catalogue/catalogue';
import { specialCategory } from '../catalogue/categories';
import type { List } from './List';

const samples = (): string[] => [
  `/ae/en/p/${special.standard.colours[0].id}`,
  `/ae/en/c/${specialCategory.forty}`,
  '/ae/en/search?q=dress',
  '/ae/en/department/women',
  '/ae/en/offers',
];

/** What a shopper may press in an e-mail or on another page, and the phone then hands to the app. */
export const linkList: List = {
  key: 'links',
  title: 'Links for the app',
  rows: () => samples().map((url) => ({ id: url })),
  buttons: { open: (world, url) => world.bring({ kind: 'link', url }) },
  form: { fields: { url: '' }, add: (world, { url }) => world.bring({ kind: 'link', url }) },
};
