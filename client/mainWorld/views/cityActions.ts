import { DI } from '#app/controller/DI';
import { enumBattleType } from '#app/generated/refGen/RefEnum';
import { buildingOrder, fightingOrder, GameOrder } from '#app/game/model/world/orderRules';
import type { CtrlMainWorld } from '../CtrlMainWorld';
import type { ECSMainWorldBuildingSystem } from '../ecs/ECSMainWorldBuildingSystem';
import { CityController } from './ringRules';

interface CityAction {
    /** On the button. */
    name: string;
    open: (cityId: number, system: ECSMainWorldBuildingSystem) => void;
}

/** A screen of the world, opened by its controller. */
const screen = (open: (world: CtrlMainWorld, cityId: number) => unknown) => (cityId: number) =>
    void DI.CtrlMgr.getCtrlMainWorld((world) => open(world, cityId));

/** What the buttons of the ring do. */
export const cityActions: Readonly<Record<CityController, CityAction>> = {
    [CityController.DETAILS]: { name: '详情', open: screen((world, cityId) => world.mainCityInfo.load({ cityId })) },
    [CityController.BUILD]: { name: '建造', open: screen((world, cityId) => world.mainCityBuild.load({ cityId })) },
    [CityController.GOTO]: {
        name: '前往',
        open: screen((world, cityId) => world.mainWorldGotoCity.load({ type: 'goto', cityId })),
    },
    [CityController.VISIT]: { name: '视察', open: screen((world, cityId) => world.mainCityVisitation.load(cityId)) },
    [CityController.ADMINISTRATION]: {
        name: '行政令',
        open: screen((world, cityId) => {
            const { cityType } = DI.Ref.RefMgrcity.getRef('id', cityId)!;
            world.mainCityCommand.load({ cityId, type: buildingOrder(cityType) });
        }),
    },
    [CityController.PRESIDENT]: {
        name: '总统令',
        open: screen((world, cityId) => {
            const isOwn = DI.ModelMgr.ModelMainWorldCity.checkCityIsSelfForce(cityId);
            world.mainCityCommand.load({ cityId, type: fightingOrder(isOwn) });
        }),
    },
    [CityController.ATTACK]: {
        name: '攻城',
        open: screen((world, cityId) => world.mainWorldGotoCity.load({ type: 'occupy', cityId })),
    },
    [CityController.SECRET]: { name: '密道', open: (cityId, system) => system.showSecretPaths(cityId) },
    [CityController.BATTLE]: {
        name: '战况',
        open: (cityId) => {
            const { cmdBattleGuide } = DI.ModelMgr.ModelMainWorldCity;
            void DI.CtrlMgr.getCtrlBattle((battle) => {
                if (cmdBattleGuide) battle.showBattle(enumBattleType.guide, cmdBattleGuide);
                else void battle.showBattleCity(cityId);
            });
        },
    },
    [CityController.SIGN]: {
        name: '标记',
        open: screen((world, cityId) => {
            const isOwn = DI.ModelMgr.ModelMainWorldCity.checkCityIsSelfForce(cityId);
            const type = isOwn ? GameOrder.DEFENCE_MARK : GameOrder.ATTACK_MARK;
            world.publicSignCity.load({ cityId, notice: '', type });
        }),
    },
    [CityController.UNSIGN]: {
        name: '取消标记',
        open: (cityId) => void DI.ModelMgr.ModelMainWorldCity.requestCitySign(cityId, 0),
    },
};
