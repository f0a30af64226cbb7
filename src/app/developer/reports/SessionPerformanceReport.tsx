/*
 * Shows the entries of the shared `sessionTracker` as a table, or a picture with a hint when there
 * is no table to show. The hint depends on the reason: tracking is on but has no entries yet, or
 * it is off. The component subscribes to neither the option nor the tracker, so it shows what they
 * held when it was last rendered.
 */
import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { sessionTracker } from '@/utils/performance/traces';
import { ReportTable } from './ReportTable';

/**
 * Each line is also its own React key, so the lines must differ.
 */
const NO_DATA = ['No performance data to display', 'Please start using app for some time to see data'];

/** Durations of this run's traces. */
export function SessionPerformanceReport() {
  const isTracking = ConfigHelper.getDeveloperOptionConfig().isSessionPerfTrackingEnabled;
  const rows = Object.entries(sessionTracker);
  // With tracking off, entries that are already in the tracker stay hidden behind the
  // instructions.
  if (isTracking && rows.length > 0) {
    return <ReportTable title="Session report" columns={['ms']} rows={rows} />;
  }
  return (
    <View style={styles.empty}>
      <Picture source={Images.emptyState} resizeMode="contain" style={styles.picture} />
      {isTracking ? (
        NO_DATA.map((line) => <Text key={line}>{line}</Text>)
      ) : (
        <>
          <Text>Please enable session performance tracking from</Text>
          <Text textType="bold" style={styles.way}>
            {'App Configurations Tab => DeveloperOptions => isSessionPerfTrackingEnabled'}
          </Text>
          <Text>to view current session performance data</Text>
        </>
      )}
    </View>
  );
}

const styles = createStyles(({ viewport }) => ({
  empty: { minHeight: viewport.height / 2, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 180, height: 180 },
  way: { textAlign: 'center' },
}));
