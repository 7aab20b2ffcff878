/*
 * Builds the stack of buttons at the lower left of the main screen from a table that says for each
 * button when it applies, what a tap does and what has to be drawn on it. The layer listens to
 * messages, records and red dots, and nearly all of them make it throw the stack away and build it
 * anew from the table. Between rebuilds only the badge and the countdown of the exploration button
 * are touched. The height of the stack follows from the number of buttons, and the column above
 * asks for it to know how many rows it has left.
 */
import { FW } from '#framework/FW';
import { UIMgr } from '#framework/layer/UIMgr';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { EXPLORATION_NEWS } from '#app/game/model/mainCity/ModelCityExploration';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { GameOrder } from '#app/game/model/world/orderRules';
import { GameLayerUI } from '#app/game/uiBase/GameLayerUI';
import { GameLayerUIProxy } from '#app/game/uiBase/GameLayerUIProxy';
import { TimeUtil } from '#app/utils/TimeUtil';

const EXPLORATION = 'ui://主界面/按钮_功能_探险';
/** From one button to the next above it. */
const STEP = 94;
/**
 * 99 helpers are written as "99", 100 and more as "99+".
 */
const MOST_SHOWN = 99;
/** What an officer's post says who may give every order. */
const ANY_ORDER = 3;

/**
 * A row of the table. The condition is asked anew at each rebuild, and the optional drawing runs
 * once per rebuild, when the button already has its place and its parent.
 */
interface Chance {
    url: string;
    isThere: () => boolean;
    open: () => void;
    draw?: (button: Com) => void;
}

const isInCity = (): boolean => UIMgr.instance.checkProxyByName('MainCity');
/**
 * A red dot that isn't registered counts as nobody asking, which keeps the help button away.
 */
const askingForHelp = (): number => DI.ModelMgr.ModelRedDot.getRD(RedDotType.RDTechHelp)?.getNumber() ?? 0;

const isInWorld = (): boolean => UIMgr.instance.checkProxyByName('MainWorld');

/** The first city of which the player is the castellan. */
function ownCity(): number | undefined {
    const { id } = DI.CacheMgr.getCmdRole()!;
    // Only the first castellan entry of a city is compared; a city without one is passed over.
    return DI.CacheMgr.getTlCmdWorldCity().find((city) => city.tlCmdWorldCityCastellan[0]?.roleId === id)?.id;
}

/** Leads to the next city that a team could take. */
function attackCity(): void {
    const { ModelHero, ModelMainWorldCity } = DI.ModelMgr;
    const cityId = ModelMainWorldCity.getAttCityId();
    if (cityId) return void DI.CtrlMgr.CtrlGoto.gotoCity(cityId);
    const teams = ModelHero.getFormationHero();
    // The length has to be asked too, because "every" is true for an empty list and would claim
    // that troops are ready where there are none.
    const isReady = teams.length > 0 && teams.every((hero) => ModelHero.hadSoldier(hero));
    DI.showTip(FW.G_W(isReady ? '当前无可挑战城池' : '请您先编组部队'));
}

/** From the lowest to the highest. */
const CHANCES: readonly Chance[] = [
    {
        url: 'ui://主界面/按钮_功能_训练',
        isThere: () => {
            // A rank without a row in the table gives no post, so the button stays away.
            const post = DI.Ref.RefMgrofficer.getRef('id', DI.CacheMgr.getCmdRole()!.nobility);
            return post?.broadcastForceOrder === ANY_ORDER;
        },
        open: () =>
            void DI.CtrlMgr.getCtrlMainWorld((world) =>
                world.mainCityCommand.load({ cityId: 0, type: GameOrder.TRAINING }),
            ),
    },
    {
        url: 'ui://主界面/按钮_功能_城市',
        isThere: () => ownCity() !== undefined,
        // The city is looked up again at the tap, since it may have changed hands after the button
        // was made.
        open: () => void DI.CtrlMgr.getCtrlMainWorld((world) => void world.mainWorldEcs.cameraAtCity(ownCity() ?? 0)),
    },
    {
        url: 'ui://主界面/按钮_功能_攻城',
        isThere: () => isInWorld() && DI.ModelMgr.ModelFunctionLimit.checkFunctionLimit('attackCity'),
        open: attackCity,
    },
    {
        url: EXPLORATION,
        isThere: () => isInCity() && DI.ModelMgr.ModelCityExploration.isShowExplorationBtn(),
        open: () => {
            DI.CtrlMgr.CtrlMainCity.mainCityExploration.load();
            DI.CtrlMgr.CtrlMainCity.mainCityEcs.cameraAtVan();
        },
    },
    {
        url: 'ui://主界面/按钮_功能_互助',
        isThere: () => isInCity() && askingForHelp() > 0,
        open: () => void DI.ModelMgr.ModelTech.helpOthers(),
        draw: (button: Com<'ui://主界面/按钮_功能_互助'>) => {
            const number = askingForHelp();
            button.tm('组件_红点_数量.num_imgfont').text = number > MOST_SHOWN ? `${MOST_SHOWN}+` : String(number);
        },
    },
];

/** What the player can do at the moment and only then: attack a city, see his explorers, help others with their research. */
export class LayerMainUILeftBottom extends GameLayerUI.of('ui://主界面/组件_左下UI') {
    static override readonly __cname = 'LayerMainUILeftBottom';
    private buttons: Com[] = [];
    private explorationBtn: Com<typeof EXPLORATION> | undefined;

    override init(): void {
        for (const news of EXPLORATION_NEWS) DI.Net.addEvent(news, this, this.updateBtn);
        DI.Net.addEvent('CmdTaskInfoRspMsg', this, this.updateBtn);
        DI.DIEvent.addEvent(DIEventType.chaptertask, this, this.updateBtn);
        // Only a change that carries an old rank matters here, as the training button depends on
        // the officer's post; other changes of the role would rebuild the stack for nothing.
        DI.CacheMgr.setEventUpdate('CmdRole', this, (_role, _values, old) => {
            if (old.nobility !== undefined) this.updateBtn();
        });
        // In the same way, only a change of castellans can decide whether the city button is
        // there.
        DI.CacheMgr.setEventUpdate('CmdWorldCity', this, (_city, _values, old) => {
            if (old.tlCmdWorldCityCastellan) this.updateBtn();
        });
        const { eventProxy } = DI.CtrlMgr.CtrlRedDot;
        eventProxy.addListener(RedDotType.RDTechHelp, this, this.updateBtn);
        // This dot changes only the badge, so the buttons can stay as they are.
        eventProxy.addListener(RedDotType.RDCityExploration, this, this.updateRD);
        this.updateBtn();
    }

    override refreshUI(): void {
        this.updateBtn();
    }

    override release(): void {
        this.clear();
    }
    private clear(): void {
        // The splice empties the list while handing out its buttons, so the next rebuild starts to
        // count places from zero.
        for (const button of this.buttons.splice(0)) FW.FairyMgr.deleteObject(button);
        this.explorationBtn = undefined;
    }

    /**
     * Three buttons make 282.
     */
    get stackHeight(): number {
        return STEP * this.buttons.length;
    }

    /**
     * The old buttons go first, because each new one takes its place from the number already in
     * the list. Conditions that no listened event announces are only seen at the next rebuild.
     */
    private updateBtn(): void {
        this.clear();
        for (const { url, isThere, open, draw } of CHANCES) {
            if (!isThere()) continue;
            const button = FW.FairyMgr.createCom(url, 'pool')!;
            // The length is read before the push: the first button lies at 0, the second at -94,
            // the third at -188, which is upwards.
            button.setPosition(0, -STEP * this.buttons.length).toParent(this.com.tm('组件_容器'));
            button.setClick(open, this);
            draw?.(button);
            this.buttons.push(button);
            if (url === EXPLORATION) this.explorationBtn = button;
        }
        // Countdown and badge are set at once, so that a fresh exploration button doesn't show an
        // unset state until the next update.
        this.update();
        this.updateRD();
    }

    private updateRD(): void {
        if (this.explorationBtn) DI.CtrlMgr.CtrlCommon.setCompRedDot(this.explorationBtn, RedDotType.RDCityExploration);
    }

    /** Counts down to the explorers' return. */
    override update(): void {
        const button = this.explorationBtn;
        if (!button) return;
        const left = DI.ModelMgr.ModelCityExploration.getHeroExplorationEndTime() - TimeUtil.now();
        button.setSelectedPage('倒计时', left > 0 ? '是' : '否');
        // Rounding up keeps the last second readable: 1 to 1000 milliseconds show as one second,
        // and at zero the countdown is already hidden.
        if (left > 0) button.tm('文本_倒计时').text = TimeUtil.timeSec2HMSStr(Math.ceil(left / 1000));
    }
}

export const MainUILeftBottom = GameLayerUIProxy.of('MainUILeftBottom', LayerMainUILeftBottom);
