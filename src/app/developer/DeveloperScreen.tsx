/*
 * Lets testers edit a draft of the developer options and the configuration in two tabs. The draft
 * starts from what is in effect, and both tabs get parts of it and report changes back, so it
 * survives switching between them. Nothing is stored until the tester confirms; then the draft is
 * written and the app restarts, because the choices are read at the start. Cancel goes back and
 * drops the draft.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Touchable } from '@/components/button/Touchable';
import { Text } from '@/components/text/Text';
import { DeveloperConfig } from '@/config/DeveloperConfig';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { AppProcess } from '@/platform/AppProcess';
import { createStyles } from '@/theme/createStyles';
import { ConfigurationsTab } from './ConfigurationsTab';
import { changedSections, type DeveloperChoices, keepChoices } from './developerOptions';
import { OptionsTab } from './OptionsTab';

const TABS = ['Developer Options', 'App Configurations'];

/**
 * Passed to useState as a function, so it runs for the first render only. Later changes to
 * DeveloperConfig don't reach an open screen.
 */
const currentChoices = (): DeveloperChoices => ({
  presets: DeveloperConfig.devEnvPresets,
  settings: DeveloperConfig.devSettings,
  sections: changedSections(),
});

/** Tools for testers of internal builds. */
export function DeveloperScreen() {
  const navigation = useAppNavigation();
  const [choices, setChoices] = useState(currentChoices);
  const [tab, setTab] = useState(DeveloperConfig.lastDevOptionTabIndex);
  // Replaces whole groups. A caller must pass the complete presets, settings or sections, since
  // whatever it omits within a group is gone.
  const change = (changes: Partial<DeveloperChoices>) => setChoices({ ...choices, ...changes });
  const open = (index: number) => {
    // Unlike the choices, the tab is remembered at once, even when the tester cancels, so that the
    // screen opens on it the next time it mounts.
    DeveloperConfig.lastDevOptionTabIndex = index;
    setTab(index);
  };
  const confirm = async () => {
    // The restart has to wait for the writes, or the next start could read the old choices. If a
    // write fails, the app doesn't restart.
    await keepChoices(choices);
    AppProcess.restart();
  };

  return (
    <ToolbarPage title="Developer">
      <View role="tablist" style={styles.tabs}>
        {TABS.map((title, index) => (
          <Touchable
            key={title}
            role="tab"
            aria-selected={index === tab}
            onPress={() => open(index)}
            style={[styles.tab, index === tab && styles.current]}
          >
            <Text textType={index === tab ? 'bold' : 'normal'}>{title}</Text>
          </Touchable>
        ))}
      </View>
      {tab === 0 ? (
        <OptionsTab choices={choices} onChange={change} />
      ) : (
        <ConfigurationsTab sections={choices.sections} onChange={(sections) => change({ sections })} />
      )}
      <View style={styles.foot}>
        <Button type="ghost" title="Cancel" onPress={navigation.goBack} containerStyle={styles.button} />
        <Button title="Apply and restart" onPress={confirm} containerStyle={styles.button} />
      </View>
    </ToolbarPage>
  );
}

const styles = createStyles(({ colors }) => ({
  tabs: { flexDirection: 'row' },
  tab: { flex: 1, alignItems: 'center', padding: 12, borderBottomWidth: 2, borderColor: colors.lightestGray },
  current: { borderColor: colors.primaryColor },
  foot: { flexDirection: 'row', gap: 12, padding: 12, borderTopWidth: 1, borderColor: colors.lightestGray },
  button: { flex: 1 },
}));
