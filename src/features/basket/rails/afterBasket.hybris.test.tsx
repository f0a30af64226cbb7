import { screen } from '@testing-library/react';
import { createRef } from 'react';
import { expect, test } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { UserActions } from '@/features/session/state/UserActions';
import { writeModel } from '@/models/model';
import { SearchProduct } from '@/models/SearchProduct';
import { special } from '@/testing/catalogue';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { need, sandbox } from '@/testing/sandbox';
import { accountOf, cast } from '@/testing/shoppers';
import { AfterBasket } from './AfterBasket';

test.each([
  ['favourites on a tab', 2],
  ['no favourites', 0],
])('a member with %s sees earlier purchases below the basket', async (_, favourites) => {
  need('experiments');
  sandbox.shared.settingsOf('monetate').switches.WishlistInCartTab = 'visible';
  await phone.begin();
  const { gold } = cast.ae;
  accountOf(gold).favourites = favourites;
  await AuthService.enter(await AuthService.signInWithPassword(gold.email, gold.password));
  await phone.settled(phone.add(phone.skuOf(special.standard)));
  await renderScreen(() => <AfterBasket fillersPlace={createRef()} />, { store: phone.store });
  const product = new SearchProduct({ id: '1', name: 'Vase', price: 100 });
  phone.store.dispatch(UserActions.fetchBuyAgainProductsDone([writeModel(product)]));
  await screen.findByTestId('buyAgain');
  expect(screen.queryByTestId('basketTabs') !== null).toBe(favourites > 0);
});
