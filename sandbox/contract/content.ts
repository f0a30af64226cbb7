import type { Contract } from './Contract';

export const content: Contract = {
  title: 'content',
  service: 'content',
  base: '',
  address: 'TODO',
  calls: {
    'GET /c/{concept}/{guide}': {
      about: 'TODO',
    },
    'GET /content/{way}/{item}': {
      about: 'TODO',
      sends: 'depth, format, locale',
      reads:
        'content { home { ios { adInfo AdInfo }, android { adInfo AdInfo } }, plp { ios { adInfo AdInfo }, android { adInfo AdInfo } }, pdp { ios { adInfo AdInfo }, android { adInfo AdInfo } }, my_account { ios { adInfo AdInfo }, android { adInfo AdInfo } }, slots { slotId, contentTypes { type, _meta { name }, mobileLayoutname, responsiveRow, responsiveColumn, titleStyleDesign, trendingBanners { _meta { name }, bannerTitle, mobileImage MobileImage, urlLinkList, linkTextList, bannerType, banner_type, templateData { templateId, heading Heading, subHeading Heading, ContentAreaAlignmentMobileEn, ContentAreaAlignmentMobileAr, mobileCTAStyle, CTA CTA, countDownTimer { startTime, endTime }, templatePositionMobileEn, templatePositionMobileAr, logo MobileImage }, mobileImageShoppable { value { image MobileImage }, hotspots { target, points { x, y }, selector } }, segmentation, urlLinkListAr, videos { format, url }, selectedBannerBackgroundColor, trendingCarousel { type, _meta { name }, mobileLayoutname, responsiveRow, responsiveColumn, titleStyleDesign, trendingBanners { _meta { name }, bannerTitle, mobileImage MobileImage, urlLinkList, linkTextList }, title } }, autoPlay, loop, rotatingImagesData RotatingImagesData, messages { images MobileImage, title, description }, title, productCodes, link { linkName, url }, deptRecommendations { registered { title, strategy }, guest { title, strategy } }, paragraph, descStyleDesign, header, description, backGroundColor, showTimer, timerStartTime, timerEndTime, railBGColor, timerPillColor, accordions { title, translatedTitle, subCategories { _meta { name }, bannerTitle, mobileImage MobileImage, urlLinkList, linkTextList }, bannersImages RotatingImagesData, isBottomBannerAutoScrollEnabled }, retailMediaAds { enabled }, bannerType, items { title, description, ShortDescription } }, isSlotRestricted }, items { name, url, searchPlaceholderTexts { value }, departmentBadges { isBadgeEnabled, badges }, fabButton { link { url, linkName }, backgroundImage MobileImage, smallIcon MobileImage }, dynamicWidget { mobileLayoutname, dynamicHeroTrendingBanner { rotatingImagesData RotatingImagesData }, autoScrollEnabled, monetatePromoStripBanner { monetateBanner { urlLinkList }, stripPrimaryText { text }, stripSecondaryText { text }, backgroundColor }, categorySectionBanner { headerBanner RotatingImagesData }, headerSectionBanner { headerBanner RotatingImagesData, departmentItem { default { backgroundColor, textColor }, selected { backgroundColor, textColor, backgroundScrollColor, textScrollColor } } } }, categoryCode, deliveryid, isApplyToChild, userSegment, catCode, title, voucherCode, page, message { text, linkname, url, position, color, linkColor, backgroundColor } }, trendingSearchWordsRailTitle, trendingSearchWords, trendingCategories { trendingCategoriesTitle, categoryCodes { catCode, catName, catImage } }, trendingBrands { trendingBrandsTitle, brandCodes { brandName } }, trendingProducts { mobileLayoutname, productRailTitle, productCodes }, amount, currency, vat, period, tierInformations { member { offerValue, extraOffers }, silver { offerValue, extraOffers }, gold { offerValue, extraOffers }, platinum { offerValue, extraOffers } }, type, _meta { name }, mobileLayoutname, responsiveRow, responsiveColumn, title, titleStyleDesign, trendingBanners RotatingImagesData, cbccHeaderdata { title, description, bannerUrl { web } }, cbccKeybenifitsdata { title, description, benefits { title, description } }, howItWorksData { title, description, tilesInfo { tileBackgroundImage { apps }, smsTitle, smsDescription, tileTitle, tileDescription } }, favoriteBrandsData { title, description, brandGifUrl { brandLogoLeft, brandLogoRight }, bannerUrl { apps }, bannerText }, faqData? { title, description, faqs { title, description }, bannerUrl { apps } }, closingData? { title, description } }',
    },
  },
  records: {
    AdInfo: 'enabled, adPosition, adUnitId, adSize',
    MobileImage: 'defaultHost, endpoint, name',
    Heading: 'text, mobileFontSize, mobileFontWeight, mobileTextColor',
    CTA: 'text, landingURL, mobileTextColor, mobileBackgroundColor, mobileFontSize',
    RotatingImagesData:
      '_meta { name }, bannerType, banner_type, mobileImage MobileImage, urlLinkList, linkTextList, templateData TemplateData',
    TemplateData:
      'templateId, heading Heading, subHeading Heading, ContentAreaAlignmentMobileEn, ContentAreaAlignmentMobileAr, mobileCTAStyle, CTA CTA',
  },
};

export const images: Contract = {
  title: 'images',
  service: 'images',
  base: '',
  address: 'TODO',
  calls: {
    'GET /i/{endpoint}/{name}': {
      about: 'TODO',
    },
    'GET /{name}': {
      about: 'TODO',
    },
    'GET /concepts/{concept}/{file}': {
      about: 'TODO',
    },
    'GET /offer-categories/{code}': {
      about: 'TODO',
    },
    'GET /offer-partners/{name}': {
      about: 'TODO',
    },
    'GET /brands/{strip}': {
      about: 'TODO',
    },
    'GET /{folder}/{file}': {
      about: 'TODO',
    },
  },
};

export const video: Contract = {
  title: 'video',
  service: 'video',
  base: '',
  address: 'TODO',
  calls: {
    'GET /{file}': {
      about: 'TODO',
    },
  },
};

export const richContent: Contract = {
  title: 'richContent',
  service: 'richContent',
  base: '',
  address: 'TODO',
  calls: {
    'GET /delivery/webcall/match/{distributor}/{language}/mpn/{mpn}': {
      about: 'TODO',
      reads: 'product_id',
    },
    'GET /delivery/webcall/fetch/{distributor}/{language}/{id}': {
      about: 'TODO',
    },
  },
};
