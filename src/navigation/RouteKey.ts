import type { MemberScreen } from '@/app/navigation/screens';
import type { appTables } from './routes/appRoutes';
import type { checkoutRoutes } from './routes/checkoutRoutes';
import type { onBoardingRoutes } from './routes/onBoarding';
import type { rootTable } from './routes/rootRoutes';
import type { sharedRoutes } from './routes/sharedRoutes';
import type { tabTables } from './routes/tabStacks';

type KeysOfEach<Tables> = { [Name in keyof Tables]: keyof Tables[Name] }[keyof Tables];

type AccountTable = Required<typeof tabTables.myAccountStack & typeof sharedRoutes>;

/** Routes to the account's pages for members. */
export type MemberRoute = {
  [Name in keyof AccountTable]: AccountTable[Name] extends MemberScreen ? Name : never;
}[keyof AccountTable];

/** Names of all routes in the tables of `routes/`. */
export type RouteKey =
  | keyof typeof rootTable
  | keyof typeof onBoardingRoutes
  | KeysOfEach<typeof appTables>
  | keyof typeof tabTables
  | KeysOfEach<typeof tabTables>
  | keyof typeof sharedRoutes
  | keyof typeof checkoutRoutes;
