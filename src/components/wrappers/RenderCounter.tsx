import type { ComponentType, ReactNode } from 'react';

interface Props {
  screenName?: string;
  toastMargin?: number;
}

// Screens name the place where a count of their drawings may be put; nothing counts them here.
export const RenderCounter = (_: Props) => null;
export const WithRenderCounter = ({ children }: Props & { children?: ReactNode }) => children;
export const withRenderCounter =
  <Own extends object>(Component: ComponentType<Own>, ..._others: unknown[]) =>
  (props: Own) => <Component {...props} />;
