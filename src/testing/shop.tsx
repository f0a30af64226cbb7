import { act, fireEvent } from '@testing-library/react';
import type { ComponentType } from 'react';
import { expect, vi } from 'vitest';
import { screens } from '@/app/navigation/screens';
import { CartActions } from '@/features/cart/state/CartActions';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { productDetails } from '@/navigation/routes/sharedRoutes';
import { isHybris } from '@/root';
import { hybrisCode, type special } from './catalogue';
import { phone, putInBasket } from './phone';
import { renderScreen } from './render';
import { runAs } from './runAs';
import { sandbox } from './sandbox';

type Product = typeof special.standard;

type IsMeant = (request: Request) => boolean | Promise<boolean>;

/** Delays the matching requests until the returned function is called. */
export const holdBack = (isMeant: IsMeant): (() => void) => hold(isMeant, 'call');

/** Delays the responses to the matching requests until the returned function is called. */
export const holdAnswers = (isMeant: IsMeant): (() => void) => hold(isMeant, 'answer');

/** Collects the bodies of all further requests whose address contains this text. */
export function bodiesTo(part: string): unknown[] {
  const bodies: unknown[] = [];
  holdBack(async (request) => {
    if (request.method !== 'GET' && request.url.includes(part)) bodies.push(await request.json());
    return false;
  });
  return bodies;
}

function hold(isMeant: IsMeant, part: 'call' | 'answer'): () => void {
  let letThrough = () => {};
  const release = new Promise<void>((resolve) => {
    letThrough = resolve;
  });
  const { fetch } = sandbox;
  sandbox.fetch = async (request) => {
    const isHeld = await isMeant(request.clone());
    if (isHeld && part === 'call') await release;
    const answer = await fetch(request);
    if (isHeld) await release;
    return answer;
  };
  return () => letThrough();
}

/** Starts the app as a guest. */
export async function enterShop(concept = 'zento') {
  runAs({ concept });
  await phone.begin();
  const { store } = phone;

  return {
    store,
    /** Opens the product page for a product's first colour, or with these parameters. */
    async open(productOrParams: Product | object, others: Record<string, ComponentType> = {}) {
      const load = (screens as Record<string, () => Promise<object>>)[productDetails.shows];
      const [Screen] = Object.values(await load()) as ComponentType[];
      const params = 'colours' in productOrParams ? paramsOf(productOrParams as Product) : productOrParams;
      const view = await renderScreen(Screen, { store, params, others });
      const press = (id: string) => act(async () => void fireEvent.click(view.getAllByTestId(id).at(-1)!));
      const isOff = (id: string) => view.getByTestId(id).getAttribute('aria-disabled') === 'true';
      const isChosen = (id: string) => view.getByTestId(id).getAttribute('aria-checked') === 'true';
      return {
        ...view,
        isOff,
        isChosen,
        press,
        pressAdd: () => press('btnAddToBasketButton'),
        isReady: () => vi.waitFor(() => expect(isOff('btnAddToBasketButton')).toBe(false)),
      };
    },
    addBefore: ({ colours }: Product) => putInBasket(colours[0].skus[0].sku),
    async basket(): Promise<string[]> {
      await new Promise((callback) => store.dispatch(CartActions.getCart({ callback })));
      const { entries = [] } = CartSelector.getBasketData(store.getState()) ?? {};
      return entries.map(({ productName, quantity, chosenVariant: { color, size } }) =>
        [quantity, productName, color, size].filter(Boolean).join(' '),
      );
    },
  };
}

export type Shop = Awaited<ReturnType<typeof enterShop>>;

const paramsOf = (product: Product) => {
  const [{ id, skus }] = product.colours;
  return isHybris ? { code: hybrisCode(product, id) } : { skuId: skus[0].sku };
};
