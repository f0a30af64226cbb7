import { list, model, one, text } from '@/models/model';
import { Media } from './Media';

export class BannerTemplateLabels extends model('BannerTemplateLabels', {
  templateText: text().key('text'),
  templateTextColor: text().key('mobileTextColor'),
  fontSize: text().key('mobileFontSize'),
  fontWeight: text().key('mobileFontWeight'),
}) {}

export class BannerTemplateCTAs extends model('CTA', {
  templateText: text().key('text'),
  templateTextColor: text().key('mobileTextColor'),
  templateCTABackgroundColor: text().key('mobileBackgroundColor'),
  templateCTALandingURL: text().key('landingURL'),
  fontSize: text().key('mobileFontSize'),
  type: text(),
}) {}

class BannerTimer extends model('BannerTimer', { startTime: text(), endTime: text() }) {}

/** Texts, buttons and a countdown over or below a banner's picture. */
export class BannerTemplate extends model('templateData', {
  /** In any case: "bannerTemplate", "bannerRailTemplate". */
  templateId: text(),
  templatePosition: text().key('templatePositionMobile'),
  templateAlignAr: text().key('ContentAreaAlignmentMobileAr'),
  templateAlignEn: text().key('ContentAreaAlignmentMobileEn'),
  templateLogo: one(() => Media).key('logo'),
  templateHeading: one(() => BannerTemplateLabels).key('heading'),
  templateSubHeading: one(() => BannerTemplateLabels).key('subHeading'),
  templateCTAs: list(() => BannerTemplateCTAs).key('CTA'),
  countDownTimer: one(() => BannerTimer),
  templatePositionMobileEn: text(),
  templatePositionMobileAr: text(),
  templateCTAButtonStyle: text().key('mobileCTAStyle'),
  layoutBgColor: text(),
}) {}
