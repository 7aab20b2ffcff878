/* Generated from schema/ by `npm run generate`. */
import { request } from '#framework/net/RequestMsg';

export class RequestSoilierTechStudy extends request('SoilierTechStudy') {}
export class RequestSoilierTechLevelUp extends request('SoilierTechLevelUp') {}
export class RequestSoilierTechUseDimond extends request('SoilierTechUseDimond') {}
