import { find } from '../catalogue/catalogue';
import type { List } from '../panel/List';
import type { World } from '../world';
import type { Order, Parcel, ParcelStep, Pieces, Return, ReturnStep } from './Order';
import { allOrders } from './orders';
import { possibleReturnSteps, possibleSteps, step } from './step';
import { lastStep } from './worth';

const goods = ({ lines }: Order, items: Pieces[]): string =>
  items.map(({ entry, quantity }) => `${quantity} × ${find(lines[entry].sku)?.product.name.en}`).join(', ');

const parcelsOf = (world: World) =>
  allOrders(world).flatMap((order) => order.parcels.map((parcel) => ({ order, parcel })));
const returnsOf = (world: World) =>
  allOrders(world).flatMap((order) => order.returns.map((back) => ({ order, back })));

/** The panel's buttons, with the step that each one takes. */
const PARCEL_BUTTONS: Record<string, ParcelStep> = {
  pack: 'packed',
  ship: 'shipped',
  deliver: 'delivered',
  'make ready': 'ready to collect',
  collect: 'collected',
  cancel: 'cancelled',
  'fail to deliver': 'not delivered',
  'leave uncollected': 'not collected',
};
const RETURN_BUTTONS: Record<string, ReturnStep> = {
  collect: 'return collected',
  refund: 'refunded',
  stop: 'return stopped',
  'fail to collect': 'return not fetched',
};

const namesOf = <Name extends string>(buttons: Record<string, Name>, steps: Name[]): string[] =>
  Object.keys(buttons).filter((name) => steps.includes(buttons[name]));

const eachOf = <Name extends string>(
  buttons: Record<string, Name>,
  press: (world: World, id: string, name: Name) => void,
) =>
  Object.fromEntries(
    Object.entries(buttons).map(([button, name]) => [
      button,
      (world: World, id: string) => press(world, id, name),
    ]),
  );

const losesMail = (parcel: Parcel): boolean =>
  parcel.by === 'virtual' && lastStep(parcel) === 'placed' && !parcel.isMailLost;

const currentStep = ({ steps }: Parcel | Return): string => steps[steps.length - 1].name;

export const parcelList: List = {
  key: 'parcels',
  title: 'Parcels',
  rows: (world) =>
    parcelsOf(world).map(({ order, parcel }) => ({
      id: parcel.id,
      at: order.placedAt,
      to: order.email,
      by: parcel.by,
      step: currentStep(parcel),
      goods: goods(order, parcel.items),
      buttons: [
        ...namesOf(PARCEL_BUTTONS, possibleSteps(parcel)),
        ...(losesMail(parcel) ? ['lose the e-mail'] : []),
      ],
    })),
  buttons: {
    ...eachOf(PARCEL_BUTTONS, (world, id, name) => {
      const { order, parcel } = parcelsOf(world).find((one) => one.parcel.id === id)!;
      step(world, order, parcel, name);
    }),
    'lose the e-mail'(world, id) {
      parcelsOf(world).find(({ parcel }) => parcel.id === id)!.parcel.isMailLost = true;
    },
  },
};

export const returnList: List = {
  key: 'returns',
  title: 'Returns',
  rows: (world) =>
    returnsOf(world).map(({ order, back }) => ({
      id: back.rma,
      at: back.steps[0].at,
      from: order.email,
      step: currentStep(back),
      goods: goods(order, back.items),
      refund: back.refundTo,
      buttons: namesOf(RETURN_BUTTONS, possibleReturnSteps(back)),
    })),
  buttons: eachOf(RETURN_BUTTONS, (world, id, name) => {
    const { order, back } = returnsOf(world).find((one) => one.back.rma === id)!;
    step(world, order, back, name);
  }),
};
