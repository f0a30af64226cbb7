import { code, codeOrNumber, factsOf, flagFact, listOf, numberFact, scrubbedText } from '../facts/factTable';

const version = {
  qrt_oattr_ver: code,
  qrt_oattr_code: code,
  qrt_oattr_type: code,
  traceId: code,
  conceptName: code,
  userLanguage: code,
  userTerritory: code,
};

const failure = {
  exceptionType: code,
  reportingType: code,
  message: scrubbedText,
  errorType: code,
  reason: scrubbedText,
  errorString: scrubbedText,
  source: code,
  httpCode: codeOrNumber,
  ...version,
};

/** Events about calls, with the facts that may be sent. */
export const reportKinds = {
  TrackAPIResponseDuration: {
    reportingType: code,
    endPoint: code,
    duration: numberFact,
    httpCode: numberFact,
    isSlowResponse: flagFact,
    requestTimestamp: numberFact,
    networkInfo: factsOf({
      connectionType: code,
      effectiveConnectionType: code,
      carrier: code,
      wifiStrength: codeOrNumber,
    }),
    ...version,
  },
  TrackInternalAPIError: failure,
  PDPTrackAPIError: failure,
  PostHogTrackAPIError: {
    apiError: factsOf({
      apiName: code,
      method: code,
      path: code,
      traceId: code,
      status: numberFact,
      errorTypes: listOf(code),
      failureType: code,
    }),
    message: scrubbedText,
  },
  apiError: { endPoint: code, errorCode: code, traceId: code, message: scrubbedText },
};
