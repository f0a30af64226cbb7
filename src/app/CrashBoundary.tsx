import { Component, type ComponentType, type ErrorInfo, type ReactNode } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { CrashReporter } from '@/platform/CrashReporter';
import { Logger } from '@/utils/Logger';
import { scrub } from '@/utils/scrub';
import { StartAgain } from './StartAgain';

interface DrawnPart {
  return: DrawnPart | null;
  memoizedProps?: { testID?: string };
}

/**
 * The test id of the touched element, or of the nearest parent with one. Only React's internal nodes know their
 * parent.
 */
function labelOf(event: GestureResponderEvent): string {
  let part = (event as unknown as { _targetInst: DrawnPart | null })._targetInst;
  while (part && !part.memoizedProps?.testID) part = part.return;
  return part?.memoizedProps?.testID ?? 'unnamed';
}

/** Reports the last touched controls and the broken part of the tree. */
export class CrashBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  static wrap(Wrapped: ComponentType): ComponentType {
    return () => (
      <CrashBoundary>
        <Wrapped />
      </CrashBoundary>
    );
  }

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override state = { hasFailed: false };

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo): void {
    Logger.error('The screen tree broke', error);
    CrashReporter.report(String(scrub(error)), { componentStack });
  }

  override render(): ReactNode {
    if (this.state.hasFailed) return <StartAgain />;
    return (
      <View style={styles.whole} onTouchEndCapture={(event) => CrashReporter.recordTouch(labelOf(event))}>
        {this.props.children}
      </View>
    );
  }
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
