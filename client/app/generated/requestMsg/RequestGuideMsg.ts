/* Generated from schema/ by `npm run generate`. */
import { request } from '#framework/net/RequestMsg';

/**
 * Provides the requests for saving the guide, curing a secretary and opening a box, as subclasses
 * of what request() returns.
 */
export class RequestGuideSave extends request('GuideSave') {}
export class RequestGuideCureSecretaryInfo extends request('GuideCureSecretaryInfo') {}
export class RequestGuideCureSecretary extends request('GuideCureSecretary') {}
export class RequestGuideOpenBox extends request('GuideOpenBox') {}
