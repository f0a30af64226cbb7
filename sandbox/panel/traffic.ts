/*
 * Turns the world's recorded events and requests into panel lists with the latest entry on top.
 */
import type { List, Row } from './List';

/** Too many to read, or shown elsewhere. */
const UNLISTED = ['images', 'performance', 'events', 'phone'];

/**
 * Numbers are given before the order is turned, so an entry keeps its number as later ones arrive:
 * three entries show as 3, 2, 1.
 */
const newestFirst = (entries: object[]): Row[] =>
  entries.map((entry, place) => ({ id: String(place + 1), ...entry })).reverse();

export const eventList: List = {
  key: 'events',
  title: 'Received events',
  rows: ({ events }) => newestFirst(events),
};

export const requestList: List = {
  key: 'requests',
  title: 'Requests',
  rows: ({ requests }) => newestFirst(requests.filter(({ service }) => !UNLISTED.includes(service))),
};
