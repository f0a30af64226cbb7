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

/** Links that a shopper may press outside the app, and that the phone then hands to it. */
export const linkList: List = {
  key: 'links',
  title: 'Links for the app',
  rows: () => samples().map((url) => ({ id: url })),
  buttons: { open: (world, url) => world.bring({ kind: 'link', url }) },
  form: { fields: { url: '' }, add: (world, { url }) => world.bring({ kind: 'link', url }) },
};

/** Links that an advertisement leads to, as the attribution kit hands them over. */
export const attributedList: List = {
  key: 'attributed',
  title: 'Links with their advertisement',
  rows: () => [],
  form: {
    fields: {
      url: '/ae/en/offers?utm_source=social&utm_medium=ad&utm_campaign=sale',
      clickedAt: '',
      error: '',
    },
    add(world, { url, clickedAt, error }) {
      const params = {
        '+clicked_branch_link': true,
        $canonical_url: url,
        ...(clickedAt && { '+click_timestamp': clickedAt }),
      };
      world.bring(error ? { kind: 'attributed', error } : { kind: 'attributed', params });
    },
  },
};
