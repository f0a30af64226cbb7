/*
 * Checks that a row of the account's menus opens a list of pages, and that such a list leads on to
 * inner lists or a web page. Menu is a bare screen whose button hands the row from the test's
 * parameters to openPlace, with the real navigation. The screens that may be pushed are registered
 * under their route names through others.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { readModel } from '@/models/model';
import { NavigationNode } from '@/navigation/NavigationNode';
import { NavigationService } from '@/navigation/NavigationService';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { renderScreen, useTestParams } from '@/testing/render';
import { accountMenus, openPlace } from './accountMenus';
import type { Row } from './accountSections';
import { CommonWebViewScreen } from './screens/CommonWebViewScreen';
import { StaticNavigationScreen } from './screens/StaticNavigationScreen';

/**
 * The title also serves as id and, after a slash, as address: page('Dubai') gives '/Dubai', which
 * is why its row is found as '/Dubai_btnNavigationRow'.
 */
const page = (title: string) => ({ nodeId: title, nodeType: 'STATIC', title, navigationData: `/${title}` });
/**
 * As a STATIC NavigationNode with a child this reaches the branch of openPlace for nodes with
 * childNodes; without the child it would go to openMenuNode.
 */
const ofEditors = () =>
  readModel(NavigationNode, { ...page('Our shops'), childNodes: [page('Opening hours')] });
const ofTheApp = () =>
  accountMenus.settingsAndHelp().find(({ navigationData }) => navigationData === 'AboutUs')!;

function Menu() {
  const navigation = useAppNavigation();
  const { entryOf } = useTestParams<{ entryOf: () => Row }>();
  return <button type="button" data-testid="entry" onClick={() => openPlace(entryOf!(), navigation)} />;
}

test('going back from a list within a list opens the outer list', async () => {
  // Both lists use the route myAccountSubScreen, so the inner one needs its own entry in the
  // history for goBack to uncover the outer one.
  const group = { ...page('Our shops'), childNodes: [{ ...page('Dubai'), childNodes: [page('Marina')] }] };
  const entryOf = () => readModel(NavigationNode, group);
  await renderScreen(Menu, { params: { entryOf }, others: { myAccountSubScreen: StaticNavigationScreen } });
  fireEvent.click(screen.getByTestId('entry'));
  fireEvent.click(await screen.findByTestId('/Dubai_btnNavigationRow'));
  await screen.findByText('Marina');
  act(NavigationService.goBack);
  expect(await screen.findByText('Our shops')).toBeTruthy();
});

test.each<[string, () => Row, string, string]>([
  ['editors', ofEditors, 'Our shops', 'Opening hours'],
  ['the app', ofTheApp, 'About us', 'Terms and conditions'],
])(
  'a menu entry filled by %s opens its pages, each with its name as the title',
  async (_, entryOf, list, name) => {
    const others = { myAccountSubScreen: StaticNavigationScreen, commonWebView: CommonWebViewScreen };
    await renderScreen(Menu, { params: { entryOf }, others });
    fireEvent.click(screen.getByTestId('entry'));
    expect(await screen.findByText(list)).toBeTruthy();
    const asksForRating = screen.queryByTestId(/^appRating/) !== null;
    // Rating is offered in each case but one: a list from the editors when isHybris is false.
    expect(asksForRating).toBe(isHybris || entryOf !== ofEditors);
    fireEvent.click(await screen.findByText(name));
    await screen.findByTestId('webPage');
    // The click above needed exactly one match, since findByText fails on several. The second
    // match is therefore the title of the opened page.
    expect(screen.getAllByText(name)).toHaveLength(2);
  },
);
