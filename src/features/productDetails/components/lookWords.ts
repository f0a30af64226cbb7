import { ConfigHelper } from '@/config/ConfigHelper';
import type { TextKey } from '@/i18n/TextKey';
import { Images } from '@/theme/images/Images';
import type { Picture } from '@/theme/images/Picture';

interface LookWords {
  complete: TextKey;
  view: TextKey;
  seeWhole: TextKey;
  icon: Picture;
}

/** Texts for products that go together: clothes are a "look", furniture and modular products a "collection". */
export const lookWords = (isModular = false): LookWords =>
  isModular || ConfigHelper.isConceptDovrin()
    ? {
        complete: 'discovery:completeTheCollection',
        view: 'discovery:viewCollection',
        seeWhole: 'discovery:seeWholeCollection',
        icon: Images.viewCollection,
      }
    : {
        complete: 'discovery:completeTheLook',
        view: 'discovery:viewLook',
        seeWhole: 'discovery:seeWholeLook',
        icon: Images.viewLook,
      };
