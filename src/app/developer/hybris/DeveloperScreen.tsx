import { ToolbarPage } from '@/navigation/ToolbarPage';
import { ConfigurationScreen } from '../ConfigurationScreen';

/** Shows the configuration. Only the Broadleaf root has developer options. */
export function DeveloperScreen() {
  return (
    <ToolbarPage title="Configuration">
      <ConfigurationScreen />
    </ToolbarPage>
  );
}
