/*
 * Looks a Saudi short address up in the catalogue and answers with its street, area and region. An
 * unknown code also gets status 200, with empty fields and a message code that tells why.
 */
import type { Hono } from 'hono';
import { addressesIn, refusedShortCodes, shortCodeWithoutRegion } from '../../catalogue/addresses';
import { findArea, regionsOf } from '../../catalogue/places';
import type { SandboxEnv } from '../../service';
import { languageOf } from './calls';

const NOTHING = {
  shortAddress: '',
  messageCode: '',
  line1: '',
  formattedStreetDetails: '',
  postalCode: '',
  latitude: '',
  longitude: '',
  regionCode: '',
  areaCode: '',
};

/** The Saudi post's data about short addresses. */
export function nationalAddressRoutes(app: Hono<SandboxEnv>): void {
  app.get('/v2/:site/:language/nationaladdress/:code', (c) => {
    // Codes are compared in upper case, so a caller may type small letters.
    const code = c.req.param('code').toUpperCase();
    const language = languageOf(c);
    const saudi = addressesIn('sa');
    // shortCodeWithoutRegion borrows the first Saudi address for its text and position, but the
    // answer then gives ZZZ and ZZZ01 as region and area codes.
    const address =
      code === shortCodeWithoutRegion ? saudi[0] : saudi.find(({ shortCode }) => shortCode === code);
    if (!address) {
      const messageCode =
        refusedShortCodes[code as keyof typeof refusedShortCodes] ?? 'ksa.national.address.invalid';
      // messageCode follows the spread, or the empty one from NOTHING would win.
      return c.json({ ...NOTHING, messageCode });
    }
    const area = findArea(address.area)!;
    const region = regionsOf('sa').find((one) => one.code === area.region)!;
    const isUnknown = code === shortCodeWithoutRegion;
    return c.json({
      shortAddress: code,
      messageCode: '',
      line1: address.line2[language],
      formattedStreetDetails: [address.line2, area.name, region.name]
        .map((name) => name[language])
        .join(language === 'ar' ? '، ' : ', '),
      postalCode: address.postalCode,
      latitude: String(area.latitude),
      longitude: String(area.longitude),
      regionCode: isUnknown ? 'ZZZ' : region.code,
      areaCode: isUnknown ? 'ZZZ01' : area.code,
    });
  });
}
