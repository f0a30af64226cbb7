import { Hono } from 'hono';
import type { World } from './world';

export interface SandboxEnv {
  Bindings: {
    /** The answer's cookies, for a caller that can't read them in the answer itself. */
    setCookies?: string[];
  };
  Variables: {
    world: World;
    /** A switch's value in this world: one of its options, "on" or "off". */
    setting: (key: string) => string;
    isOn: (key: string) => boolean;
  };
}

export interface Switch {
  key: string;
  title: string;
  /** Possible values. The first one is the default. */
  options: readonly string[];
  /** Heading under which the panel folds the switches of a service that has many. */
  group?: string;
}

export interface Service {
  /** Part of the address: /svc/{name}, or /pages/{name} at the second origin. */
  name: string;
  title: string;
  switches: Switch[];
  app: Hono<SandboxEnv>;
}

export const off = (key: string, title: string): Switch => ({ key, title, options: ['off', 'on'] });
export const on = (key: string, title: string): Switch => ({ key, title, options: ['on', 'off'] });
export const choice = (key: string, title: string, ...options: string[]): Switch => ({ key, title, options });

export function service(
  name: string,
  title: string,
  switches: Switch[],
  routes: (app: Hono<SandboxEnv>) => void,
): Service {
  const app = new Hono<SandboxEnv>();
  routes(app);
  return { name, title, switches, app };
}

/** A service with web pages that shoppers see, in a frame or a window. */
export const page = service;
