import { Share } from 'react-native';
import { hostModule } from './hostModule';

/** Text files for the user of the app. */
export const TextFile = {
  /** The content of the chosen file; nothing when none is chosen. */
  async pick(type: string): Promise<string | undefined> {
    const picker = hostModule('DocumentPicker');
    if (!picker) throw new Error('The host offers no files');
    return (await picker.pickText(type)) ?? undefined;
  },
  async save(name: string, text: string): Promise<void> {
    await Share.share({ title: name, message: text });
  },
};
