import type { ScreenChangeProps } from './ScreenChangeProps';

/** A phone moves its screens itself. */
export const ScreenChange = ({ children }: ScreenChangeProps) => children;
