/*
 * Keeps a grid of event buttons that follows the clock. Each second, and on a zombie refresh, the
 * table of events is filtered; when the types differ from those standing, the buttons are rebuilt,
 * placed and badged, and in either case their contents are then redrawn. The map of buttons and
 * the list of shown events must hold the same types, because the redraws look up a button for each
 * listed event without a check.
 */
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { GameLayerUI } from '#app/game/uiBase/GameLayerUI';
import { GameLayerUIProxy } from '#app/game/uiBase/GameLayerUIProxy';
import { FW } from '#framework/FW';
import { hasButton } from './mainButtons';
import { drawEvent, EVENT_BUTTONS, type EventButton, type EventCom, RightWorldBtnType } from './eventButtons';

/** From one button to the next beside and below it. */
const [_btnColGap, _btnLineGap] = [94, 118];
/** So much at the left belongs to others: to the small map, or to the amounts. */
const TAKEN = { 竖: 356, 横: 1024 };

/** The events of the server that are announced or go on, as buttons over the city. */
export class LayerMainUITopRight extends GameLayerUI.of('ui://主界面/组件_右上UI') {
    static override readonly __cname: string = 'LayerMainUITopRight';
    protected readonly map: EventButton['onlyIn'] = 'city';
    private readonly _tmBtn = new Map<RightWorldBtnType, EventCom>();
    private shown: readonly EventButton[] = [];

    override init(): void {
        DI.DIEvent.addEvent(DIEventType.zombieRefresh, this, this.timeFunc);
        // Listens for the whole table, as an event without a button now may get one later.
        for (const { badge } of EVENT_BUTTONS)
            if (badge !== undefined) DI.CtrlMgr.CtrlRedDot.listen(this, badge, () => this.updateRD());
        this.toolSet.addTimer(1000, this.timeFunc, this);
        this.timeFunc();
    }

    /**
     * Undefined while the event has no button. Don't keep the result, as the next rebuild deletes
     * the button.
     */
    getBtnByType(type: RightWorldBtnType): EventCom | undefined {
        return this._tmBtn.get(type);
    }

    /** Buttons come and go with their events; those that stay show the time. */
    private timeFunc(): void {
        const wanted = EVENT_BUTTONS.filter(
            ({ name, onlyIn, isThere }) => (!onlyIn || onlyIn === this.map) && hasButton(name) && isThere(),
        );
        // Types are compared as joined text, order included: 3,5 against 3 calls for a rebuild.
        // The Map keeps insertion order, so its keys stand as the table had them.
        if (String(wanted.map(({ type }) => type)) !== String([...this._tmBtn.keys()])) this.updateBtn(wanted);
        for (const one of this.shown) drawEvent(this._tmBtn.get(one.type)!, one);
    }

    private updateBtn(wanted: readonly EventButton[]): void {
        this.clear();
        this.shown = wanted;
        for (const { type, name, shines, open } of wanted) {
            const button = FW.FairyMgr.createCom(`ui://主界面/按钮_${name}`, 'pool') as EventCom;
            button.name = RightWorldBtnType[type];
            button.toParent(this.com.tm('组件_容器'));
            button.setClick(open, this);
            if (shines) button.tmt('t0').play(undefined, -1);
            this._tmBtn.set(type, button);
        }
        this.place();
        this.updateRD();
    }

    override onViewResize(): void {
        super.onViewResize();
        this.place();
    }

    /** In the world the march teams begin below the first row. */
    private place(): void {
        const room = this.com.tm('组件_容器').x - TAKEN[this.isSideways ? '横' : '竖'];
        // With 644 free, 644 / 94 gives 6 columns. The minimum of 2 matters in the world, where
        // later rows start at column 1: with a limit of 1 the count would step past it and never
        // wrap again.
        const most = Math.max(Math.floor(room / _btnColGap), 2);
        let [column, line] = [0, 0];
        for (const button of this._tmBtn.values()) {
            // With 6 columns the seventh button lands at x -94, y 118 in the city, but at x -188
            // in the world, one column further left.
            if (column === most) [column, line] = [this.map === 'world' ? 1 : 0, line + 1];
            button.setPosition(-_btnColGap * ++column, _btnLineGap * line);
        }
    }

    private updateRD(): void {
        for (const { type, badge } of this.shown)
            if (badge !== undefined) DI.CtrlMgr.CtrlCommon.setCompRedDot(this._tmBtn.get(type)!, badge);
    }

    private clear(): void {
        for (const button of this._tmBtn.values()) FW.FairyMgr.deleteObject(button);
        this._tmBtn.clear();
    }
    override release(): void {
        this.clear();
    }
}

/** The same over the world's map. */
export class LayerMainUITopRightWorld extends LayerMainUITopRight {
    static override readonly __cname = 'LayerMainUITopRightWorld';
    protected override readonly map = 'world';
}

export const MainUITopRight = GameLayerUIProxy.of('MainUITopRight', LayerMainUITopRight);
export const MainUITopRightWorld = GameLayerUIProxy.of('MainUITopRightWorld', LayerMainUITopRightWorld);
