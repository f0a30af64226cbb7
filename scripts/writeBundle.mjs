// A separate program, because Metro's configuration is for one root.
import { join } from 'node:path';
import { bundleCommand } from '@react-native/community-cli-plugin';
import { project } from './tools.mjs';

const phones = {
  root: project,
  reactNativePath: join(project, 'node_modules/react-native'),
  platforms: { android: {}, ios: {} },
};
await bundleCommand.func([], phones, JSON.parse(process.argv[2]));
process.exit();
