/** The places in which a product's picture is shown, each with a size of its own. */
export const IAlgoliaImageType = {
  imageSquare: 'imgSquare',
  imageLandscape: 'imgLand',
  imagePortrait: 'imgPort',
  imagePortraitAlternative: 'imgPortAlt',
  productRails: 'imgRails',
  productListing: 'imgPLP',
  productDetails: 'imgPDP',
  searchtTopProducts: 'searchtTopProducts',
} as const;

export type IAlgoliaImageType = (typeof IAlgoliaImageType)[keyof typeof IAlgoliaImageType];
