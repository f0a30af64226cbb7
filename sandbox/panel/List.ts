import type { World } from '../world';

/** The panel has a column for each field. */
export interface Row {
  id: string;
  /** Buttons that make sense now; all when left out. */
  buttons?: string[];
  [column: string]: unknown;
}

/** Records of a world that the panel shows. Each folder exports its own. */
export interface List {
  key: string;
  title: string;
  /** Newest first. */
  rows: (world: World) => Row[];
  /** Actions of the buttons. They use the services' own functions, and can be refused too. */
  buttons?: Record<string, (world: World, id: string) => void>;
  /** Adds a row: its fields with their first values, and the function that saves them. */
  form?: { fields: Record<string, string>; add: (world: World, values: Record<string, string>) => void };
}
