/*
 * Looks on the rendered screen for a title from the editors' menu, and waits for it because the
 * menu is loaded asynchronously.
 */
import { screen } from '@testing-library/react';
import { test } from 'vitest';
import { renderScreen } from '@/testing/render';
import { useWrittenRows } from './useWrittenRows';

const Titles = () => useWrittenRows().data?.map(({ nodeId, title }) => <p key={nodeId}>{title}</p>);

test('the account lists the pages that the shop’s editors have put into its menu', async () => {
  await renderScreen(Titles);
  await screen.findByText('Questions and answers');
});
