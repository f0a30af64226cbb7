import { createContext } from 'react';

/** True on pages whose tiles have the price below the name. */
export const PriceLast = createContext(false);
