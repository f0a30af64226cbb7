import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { writeModel } from '@/models/model';
import { renderScreen, startStore } from '@/testing/render';
import { EmptyMessages } from '../models/EmptyMessagingPage';
import { HomeActions } from '../state/HomeActions';
import { PageMessage } from './PageMessage';

async function showMessage(more: object) {
  const message = writeModel(new EmptyMessages({ text: 'Free returns', linkname: 'More', ...more }));
  const store = startStore();
  store.dispatch(HomeActions.getEmptyMessages.done({ plp: message }));
  await renderScreen(() => <PageMessage page="plp" onLinkPress={() => {}} />, { store });
}

test.each([
  ['the editors’ colour', { color: '#FFEE00', backgroundColor: '#101820' }, '255, 238, 0'],
  ['white on a dark ground without one', { backgroundColor: '#101820' }, '255, 255, 255'],
])('a page’s message has %s', async (_, colours, expected) => {
  await showMessage({ url: '/returns', ...colours });
  for (const element of [screen.getByText(/Free returns/), screen.getByRole('link')])
    expect(getComputedStyle(element).color).toContain(expected);
});

test('a page’s message has no link that leads nowhere', async () => {
  await showMessage({});
  expect(screen.getByText(/Free returns/)).toBeTruthy();
  expect(screen.queryByRole('link')).toBeNull();
});
