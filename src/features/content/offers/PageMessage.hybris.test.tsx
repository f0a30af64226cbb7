import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { writeModel } from '@/models/model';
import { renderScreen, startStore } from '@/testing/render';
import { EmptyMessages } from '../models/EmptyMessagingPage';
import { HomeActions } from '../state/HomeActions';
import { PageMessage } from './PageMessage';

test.each([
  ['the editors’ colour', { color: '#FFEE00', backgroundColor: '#101820' }, '255, 238, 0'],
  ['white on a dark ground without one', { backgroundColor: '#101820' }, '255, 255, 255'],
])('a page’s message has %s', async (_, colours, expected) => {
  const message = writeModel(new EmptyMessages({ text: 'Free returns', linkname: 'More', ...colours }));
  const store = startStore();
  store.dispatch(HomeActions.getEmptyMessages.done({ plp: message }));
  await renderScreen(() => <PageMessage page="plp" onLinkPress={() => {}} />, { store });
  for (const element of [screen.getByText(/Free returns/), screen.getByRole('link')])
    expect(getComputedStyle(element).color).toContain(expected);
});
