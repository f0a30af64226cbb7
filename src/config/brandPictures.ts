import type { ImageSourcePropType } from 'react-native';
import { providedLater } from '@/utils/providedLater';

/** The app's table of pictures; accessors would otherwise bring all of them into whatever asks for a switch. */
export const brandPictures = providedLater<Partial<Record<string, ImageSourcePropType>>>();
