/** Banners with every variant of text, buttons and icons that the editors' template has. */
import { wordmarkName } from '../../pictures/pictureName';
import { scene } from './banners';
import { scenesOf } from './departments';
import { type Edition, image } from './Edition';

const BUTTONS = [
  'filled-square',
  'filled-soft',
  'filled-rounded',
  'filled-leaf',
  'outline-square',
  'outline-soft',
  'outline-rounded',
  'outline-leaf',
  'underlined',
];
const LEVELS = ['top', 'middle', 'bottom'];

/** True for buttons without a background. Their text has the colour that fills the others. */
const isOpen = (button: string): boolean => !button.startsWith('filled');

export function templateShapes(edition: Edition, department: string, link: string) {
  const stages = scenesOf(edition, department);
  return BUTTONS.map((button, at) => {
    const banner = scene(edition, stages[at % stages.length], link, [750, 576]);
    const { CTA = [], ...template } = banner.templateData;
    const level = LEVELS[at % LEVELS.length];
    return {
      ...banner,
      templateData: {
        ...template,
        mobileCTAStyle: button,
        templatePositionMobileEn: template.templatePositionMobileEn?.replace('middle', level),
        templatePositionMobileAr: template.templatePositionMobileAr?.replace('middle', level),
        ...(level === 'top' && { logo: image(edition, wordmarkName(edition.concept.code), 480, 160) }),
        CTA: CTA.map((each) => ({
          ...each,
          text: button,
          ...(isOpen(button) && { mobileTextColor: each.mobileBackgroundColor }),
        })),
      },
    };
  });
}
