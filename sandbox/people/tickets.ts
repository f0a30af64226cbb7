import type { List } from '../panel/List';
import { type World, worldState } from '../world';

/** A message to customer care. */
export interface Ticket {
  from: string;
  topic: string;
  text: string;
}

const ticketsOf = worldState('tickets', (): (Ticket & { id: string; at: number })[] => []);

export function openTicket(world: World, ticket: Ticket): void {
  const tickets = ticketsOf(world);
  tickets.push({ ...ticket, id: `T${tickets.length + 1}`, at: Date.now() });
}

export const ticketList: List = {
  key: 'tickets',
  title: 'Written to customer care',
  rows: (world) =>
    ticketsOf(world)
      .map((ticket) => ({ ...ticket }))
      .reverse(),
  buttons: {},
};
