/* Generated from schema/ by `npm run generate`. */
import { request } from '#framework/net/RequestMsg';

export class RequestBuildingLevelUp extends request('BuildingLevelUp') {}
export class RequestBuildingStarUp extends request('BuildingStarUp') {}
export class RequestBuildingCompose extends request('BuildingCompose') {}
export class RequestBuildingHeroGarrison extends request('BuildingHeroGarrison') {}
export class RequestBuildingHeroOut extends request('BuildingHeroOut') {}
export class RequestBuildingSoldierProduce extends request('BuildingSoldierProduce') {}
export class RequestBuildingSpeedUpProductSoldier extends request('BuildingSpeedUpProductSoldier') {}
export class RequestBuildingUseDiamondSpeedUp extends request('BuildingUseDiamondSpeedUp') {}
export class RequestBuildingCollect extends request('BuildingCollect') {}
export class RequestBuildingChange extends request('BuildingChange') {}
export class RequestBuildingUpLot extends request('BuildingUpLot') {}
export class RequestBuildingBankProduce extends request('BuildingBankProduce') {}
export class RequestBuildingUnlockLot extends request('BuildingUnlockLot') {}
export class RequestBuildingComplete extends request('BuildingComplete') {}
