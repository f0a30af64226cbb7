import { Component, type PropsWithChildren } from 'react';
import { Logger } from '@/utils/Logger';

/** A widget that fails leaves its place empty and the rest of the page as it is. */
export class WidgetBoundary extends Component<PropsWithChildren<{ name: string }>, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    Logger.error(`${this.props.name} could not be drawn`, error);
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
