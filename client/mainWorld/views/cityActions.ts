/*
 * Ties each button of the ring around a city to its component and to what a tap on it does. Most
 * entries go through screen, which obtains the controller of the world and lets it open a view for
 * the city. Secret paths, battles and the removal of a mark go to the building system, the battle
 * controller and the city model instead. As the record is keyed by CityController, a new button
 * doesn't compile until it has an entry here.
 */
import { DI } from '#app/controller/DI';
import { enumBattleType } from '#app/generated/refGen/RefEnum';
import { buildingOrder, fightingOrder, GameOrder } from '#app/game/model/world/orderRules';
import type { Address } from '#framework/layer/laidOut';
import type { CtrlMainWorld } from '../CtrlMainWorld';
import type { ECSMainWorldBuildingSystem } from '../ecs/ECSMainWorldBuildingSystem';
import { CityController } from './ringRules';

/**
 * The address has to be a known one with this prefix, so a misspelt component fails to compile.
 * Entries that have no use for the system simply leave the parameter out.
 */
interface CityAction {
    button: Extract<Address, `ui://世界弹窗/组件_按钮_世界${string}`>;
    open: (cityId: number, system: ECSMainWorldBuildingSystem) => void;
}

/** A screen of the world, opened by its controller. */
const screen = (open: (world: CtrlMainWorld, cityId: number) => unknown) => (cityId: number) =>
    void DI.CtrlMgr.getCtrlMainWorld((world) => open(world, cityId));

/** What the buttons of the ring do. */
export const cityActions: Readonly<Record<CityController, CityAction>> = {
    [CityController.DETAILS]: {
        button: 'ui://世界弹窗/组件_按钮_世界详情',
        open: screen((world, cityId) => world.mainCityInfo.load({ cityId })),
    },
    [CityController.BUILD]: {
        button: 'ui://世界弹窗/组件_按钮_世界建造',
        open: screen((world, cityId) => world.mainCityBuild.load({ cityId })),
    },
    [CityController.GOTO]: {
        button: 'ui://世界弹窗/组件_按钮_世界前往',
        open: screen((world, cityId) => world.mainWorldGotoCity.load({ type: 'goto', cityId })),
    },
    [CityController.VISIT]: {
        button: 'ui://世界弹窗/组件_按钮_世界访问',
        open: screen((world, cityId) => world.mainCityVisitation.load(cityId)),
    },
    [CityController.ADMINISTRATION]: {
        button: 'ui://世界弹窗/组件_按钮_世界行政令',
        open: screen((world, cityId) => {
            // The kind of order follows from the type of the city, whereas the one below depends
            // on who holds it.
            const { cityType } = DI.Ref.RefMgrcity.getRef('id', cityId)!;
            world.mainCityCommand.load({ cityId, type: buildingOrder(cityType) });
        }),
    },
    [CityController.PRESIDENT]: {
        button: 'ui://世界弹窗/组件_按钮_世界总统令',
        open: screen((world, cityId) => {
            // Asked when the screen is opened rather than when the ring was drawn, so a change of
            // holder in between counts.
            const isOwn = DI.ModelMgr.ModelMainWorldCity.checkCityIsSelfForce(cityId);
            world.mainCityCommand.load({ cityId, type: fightingOrder(isOwn) });
        }),
    },
    [CityController.ATTACK]: {
        button: 'ui://世界弹窗/组件_按钮_世界攻城',
        open: screen((world, cityId) => world.mainWorldGotoCity.load({ type: 'occupy', cityId })),
    },
    [CityController.SECRET]: {
        button: 'ui://世界弹窗/组件_按钮_世界密道',
        // Needs no controller: the paths are shown by the system that is passed in.
        open: (cityId, system) => system.showSecretPaths(cityId),
    },
    [CityController.BATTLE]: {
        button: 'ui://世界弹窗/组件_按钮_世界战况',
        open: (cityId) => {
            // Read before the battle controller is there, so a change while waiting for it doesn't
            // alter the choice.
            const { cmdBattleGuide } = DI.ModelMgr.ModelMainWorldCity;
            void DI.CtrlMgr.getCtrlBattle((battle) => {
                // A battle of the tutorial goes first, whichever city was tapped.
                if (cmdBattleGuide) battle.showBattle(enumBattleType.guide, cmdBattleGuide);
                else void battle.showBattleCity(cityId);
            });
        },
    },
    [CityController.SIGN]: {
        button: 'ui://世界弹窗/组件_按钮_世界标记',
        open: screen((world, cityId) => {
            // The same button marks an own city for defence and any other for attack.
            const isOwn = DI.ModelMgr.ModelMainWorldCity.checkCityIsSelfForce(cityId);
            const type = isOwn ? GameOrder.DEFENCE_MARK : GameOrder.ATTACK_MARK;
            world.publicSignCity.load({ cityId, notice: '', type });
        }),
    },
    [CityController.UNSIGN]: {
        button: 'ui://世界弹窗/组件_按钮_世界取消标记',
        // Goes straight to the model, while setting a mark first opens a screen.
        open: (cityId) => void DI.ModelMgr.ModelMainWorldCity.requestCitySign(cityId, 0),
    },
};
