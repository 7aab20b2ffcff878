/* Generated from schema/ by `npm run generate`. */
import { request } from '#framework/net/RequestMsg';

export class RequestCityPublishGameOrder extends request('CityPublishGameOrder') {}
export class RequestCityTakeOccupyReward extends request('CityTakeOccupyReward') {}
export class RequestCityBuildList extends request('CityBuildList') {}
export class RequestCityBuildAction extends request('CityBuildAction') {}
export class RequestCityBuildSpeedUp extends request('CityBuildSpeedUp') {}
export class RequestCityBuildComplete extends request('CityBuildComplete') {}
export class RequestCityTakeDiamond extends request('CityTakeDiamond') {}
export class RequestCitySalaryInfo extends request('CitySalaryInfo') {}
export class RequestCityTakeSalary extends request('CityTakeSalary') {}
export class RequestCitySign extends request('CitySign') {}
