/** Banners as editors would write them. */
import type { Category } from '../../catalogue/categories';
import { colours } from '../../catalogue/colours';
import type { Language, Product } from '../../catalogue/types';
import { bannerName, tileName } from '../../pictures/pictureName';
import { isDark, type Stage, stages } from '../../pictures/scenes/stages';
import { campaignOf } from './campaigns';
import { type Edition, image, say } from './Edition';
import { linkTargetOf } from './linkTargets';

export type Size = [width: number, height: number];

export const categoryLink = (code: string): string => `/c/${code}`;

const LIGHT = '#FFFFFF';
const DARK = '#1F2430';

/** Scenes whose free side is opposite to where a line begins. */
const TURNED: Stage[] = ['women', 'living', 'kids', 'beauty', 'sale', 'electronics'];

/** The side of a scene that is free for words. */
const freeSide = (stage: Stage, language: Language) =>
  TURNED.includes(stage) === (language === 'en') ? 'right' : 'left';

function template(edition: Edition, stage: Stage, link: string, kind: string) {
  const { heading, line, button } = campaignOf(stage);
  const isOnPicture = kind === 'bannerTemplate';
  const colour = isOnPicture && isDark(stages[stage]) ? LIGHT : DARK;
  const label = (text: string, mobileFontSize: string, mobileFontWeight: string) => ({
    text,
    mobileFontSize,
    mobileFontWeight,
    mobileTextColor: colour,
  });
  return {
    templateId: kind,
    heading: label(say(edition, heading), isOnPicture ? '24' : '15', 'bold'),
    subHeading: label(say(edition, line), isOnPicture ? '14' : '12', 'regular'),
    ContentAreaAlignmentMobileEn: 'left',
    ContentAreaAlignmentMobileAr: 'right',
    ...(isOnPicture && {
      templatePositionMobileEn: `middle-${freeSide(stage, 'en')}`,
      templatePositionMobileAr: `middle-${freeSide(stage, 'ar')}`,
      mobileCTAStyle: 'filled-rounded',
      CTA: [
        {
          text: say(edition, button),
          landingURL: link,
          mobileTextColor: colour === LIGHT ? DARK : LIGHT,
          mobileBackgroundColor: colour,
          mobileFontSize: '13',
        },
      ],
    }),
  };
}

/** A scene with the shop's text over or below it. It leads to an address, or to matching goods in a category. */
export function scene(
  edition: Edition,
  stage: Stage,
  to: string | Category,
  [width, height]: Size,
  kind: 'bannerTemplate' | 'bannerRailTemplate' = 'bannerTemplate',
) {
  const link = typeof to === 'string' ? to : linkTargetOf(stage, to);
  const caption = freeSide(stage, edition.language) === 'left' ? 'en' : 'ar';
  return {
    _meta: { name: `${stage}-${width}x${height}` },
    bannerType: 'Editorial',
    banner_type: 'Campaign',
    mobileImage: image(
      edition,
      bannerName(stage, kind === 'bannerTemplate' ? caption : undefined),
      width,
      height,
    ),
    urlLinkList: [link],
    linkTextList: [campaignOf(stage).heading.en],
    templateData: template(edition, stage, link, kind),
  };
}

const compareRatings = (a: Product, b: Product): number => b.rating.count - a.rating.count;

/** Categories, each with a popular product, if possible all of different kinds. */
export function categoryTiles(edition: Edition, categories: Category[]) {
  const shownShapes = new Set<string>();
  return categories.map(({ code, name, products }) => {
    const ranked = [...products].sort(compareRatings);
    const product = ranked.find(({ shape }) => !shownShapes.has(shape)) ?? ranked[0];
    shownShapes.add(product.shape);
    const { ink } = product.colours[0];
    return {
      _meta: { name: code },
      bannerTitle: say(edition, name),
      mobileImage: image(edition, tileName(product.shape, ink in colours ? ink : 'sand'), 240, 240),
      urlLinkList: [categoryLink(code)],
      linkTextList: [name.en],
    };
  });
}
