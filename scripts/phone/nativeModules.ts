/** A native module's methods and constants. */
export interface NativeModule {
  methods?: Record<string, unknown>;
  constants?: object;
  /** Modules without generated code offer their constants as properties too. */
  isPlain?: boolean;
}

const nothing = (): void => {};
/** Whether a missing method is a command: commands do nothing, and getters are undefined. */
const isOrder = (name: string): boolean => /^(?!is|has|get|queue)[a-z]+[A-Z]/.test(name);

function memberOf({ methods = {}, constants = {}, isPlain }: NativeModule, name: string): unknown {
  if (name === 'getConstants') return () => constants;
  if (name in methods) return methods[name];
  if (isPlain) return (constants as Record<string, unknown>)[name];
  if (name === 'addListener' || name === 'removeListeners') return nothing;
  return isOrder(name) ? nothing : undefined;
}

/** The module for the scripts: an empty object whose prototype creates each member on first use. */
function show(module: NativeModule): object {
  const members: Record<string, unknown> = {};
  const get = (_: object, name: string | symbol) => {
    const member = typeof name === 'string' ? memberOf(module, name) : undefined;
    if (member !== undefined) members[name as string] = member;
    return member;
  };
  return Object.setPrototypeOf(members, new Proxy({}, { get }));
}

/** The registry in which scripts look up host modules. `missed` lists names that were not found. */
export function showModules(modules: Record<string, NativeModule>) {
  const objects = new Map<string | symbol, object>();
  const missed = new Set<string>();
  const get = (_: object, name: string | symbol) => {
    if (typeof name === 'symbol' || name === '__esModule') return undefined;
    if (!(name in modules)) missed.add(name);
    else if (!objects.has(name)) objects.set(name, show(modules[name]));
    return objects.get(name) ?? null;
  };
  return { proxy: new Proxy({}, { get }), missed };
}
