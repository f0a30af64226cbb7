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
  /** Actions of the buttons. They call what the services call, and can be refused too. */
  buttons?: Record<string, (world: World, id: string) => void>;
  /** Makes a further row: its fields as they are at first, and what becomes of them. */
  form?: { fields: Record<string, string>; add: (world: World, values: Record<string, string>) => void };
}
