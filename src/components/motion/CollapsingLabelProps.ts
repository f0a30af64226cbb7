import type { PropsWithChildren } from 'react';

export type CollapsingLabelProps = PropsWithChildren<{ isCollapsed: boolean }>;
