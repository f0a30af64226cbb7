/*
 * Renders the titles of the editors' rows and waits for a known one, because the menu arrives
 * after the first render.
 */
import { screen } from '@testing-library/react';
import { test } from 'vitest';
import { renderScreen } from '@/testing/render';
import { useEditorRows } from './useEditorRows';

const Titles = () => useEditorRows().data?.map(({ nodeId, title }) => <p key={nodeId}>{title}</p>);

test('the account’s menu has the pages that the shop’s editors have added', async () => {
  await renderScreen(Titles);
  await screen.findByText('Questions and answers');
});
