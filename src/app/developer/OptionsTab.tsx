/*
 * Edits the environment presets and general settings of the draft it is given, and offers the
 * performance reports below them. It has no state of its own: each choice goes to onChange as a
 * complete new group, built from the current one plus the changed entry. A switch shows the stored
 * setting, or the default where the tester has set none.
 */
import { View } from 'react-native';
import { ToggleSwitch } from '@/components/form/ToggleSwitch';
import { Text } from '@/components/text/Text';
import {
  AppEnvironment,
  AppScheme,
  BaseURL,
  DefaultGeneralSettings,
  envConfigMapping,
} from '@/config/DeveloperConfig';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';
import { Choices } from './Choices';
import type { DeveloperChoices } from './developerOptions';
import { PerformanceReportMenu } from './reports/PerformanceReportMenu';

/**
 * These lists are derived from the configuration's own values, so an entry added there becomes a
 * choice here without further work.
 */
const SCHEMES = Object.values(AppScheme);
const HOSTS = Object.values(BaseURL);
const ENVIRONMENTS = Object.values(AppEnvironment);
/**
 * The key type demands a label for each general setting, so a new default without one fails the
 * type check. The order here is the order on screen.
 */
const SETTINGS: Record<keyof typeof DefaultGeneralSettings, string> = {
  networkLoggerEnabled: 'Log every call',
  perfToastEnabled: 'Show each measured time',
  codepushEnabled: 'Look for over-the-air updates',
};

interface Props {
  choices: DeveloperChoices;
  /**
   * Gets only the group that changed, but that group in full, because the receiver replaces it as
   * a whole.
   */
  onChange: (choices: Partial<DeveloperChoices>) => void;
}

/** The app's environment, and information for testers. */
export function OptionsTab({ choices: { presets, settings }, onChange }: Props) {
  // Spreading the current presets keeps the others. Choosing a host, for example, sends the
  // earlier envPreset along with the new baseUrl.
  const preset = (change: object) => onChange({ presets: { ...presets, ...change } });
  return (
    <ScrollView contentContainerStyle={styles.tab}>
      <Text textType="bold">Environment</Text>
      <Choices options={SCHEMES} value={presets.envPreset} onChoose={(envPreset) => preset({ envPreset })} />
      <Text textType="bold">Host</Text>
      <Choices options={HOSTS} value={presets.baseUrl} onChoose={(baseUrl) => preset({ baseUrl })} />
      {envConfigMapping.map(({ configKey, storageKey }) => (
        <View key={configKey} style={styles.row}>
          <Text style={styles.label}>{configKey}</Text>
          <Choices
            options={ENVIRONMENTS}
            value={presets[storageKey]}
            onChoose={(environment) => preset({ [storageKey]: environment })}
          />
        </View>
      ))}
      <Text textType="bold">General</Text>
      {Object.entries(SETTINGS).map(([name, label]) => (
        <View key={name} style={styles.row}>
          <Text style={styles.label}>{label}</Text>
          <ToggleSwitch
            aria-label={label}
            value={{ ...DefaultGeneralSettings, ...settings }[name as keyof typeof SETTINGS]}
            onToggle={(isOn) => onChange({ settings: { ...settings, [name]: isOn } })}
          />
        </View>
      ))}
      <Text textType="bold">Performance</Text>
      <PerformanceReportMenu />
    </ScrollView>
  );
}

const styles = createStyles(() => ({
  tab: { padding: 16, gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 40 },
  label: { flex: 1 },
}));
