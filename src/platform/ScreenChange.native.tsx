import type { ScreenChangeProps } from './ScreenChangeProps';

/** A phone animates its screens itself. */
export const ScreenChange = ({ children }: ScreenChangeProps) => children;
