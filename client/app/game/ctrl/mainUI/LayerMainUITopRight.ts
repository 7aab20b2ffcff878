import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { GameLayerUI } from '#app/game/uiBase/GameLayerUI';
import { GameLayerUIProxy } from '#app/game/uiBase/GameLayerUIProxy';
import { FW } from '#framework/FW';
import { hasButton } from './mainButtons';
import { drawEvent, EVENT_BUTTONS, type EventButton, type EventCom, RightWorldBtnType } from './eventButtons';

/** Buttons in a row; from one to the next beside and below it. */
const [_btnColNum, _btnColGap, _btnLineGap] = [4, 85, 100];

/** The events of the server that are announced or go on, as buttons over the city. */
export class LayerMainUITopRight extends GameLayerUI.of('ui://主界面/组件_右上UI') {
    static override readonly __cname: string = 'LayerMainUITopRight';
    protected readonly map: EventButton['onlyIn'] = 'city';
    private readonly _tmBtn = new Map<RightWorldBtnType, EventCom>();
    private shown: readonly EventButton[] = [];

    protected override isColumn(): boolean {
        return true;
    }

    override init(): void {
        this.com.setSelectedPage('场景', this.map === 'city' ? '主城' : '世界');
        DI.DIEvent.addEvent(DIEventType.zombieRefresh, this, this.timeFunc);
        for (const { badge } of EVENT_BUTTONS)
            if (badge !== undefined) DI.CtrlMgr.CtrlRedDot.listen(this, badge, () => this.updateRD());
        this.toolSet.addTimer(1000, this.timeFunc, this);
        this.timeFunc();
    }

    getBtnByType(type: RightWorldBtnType): EventCom | undefined {
        return this._tmBtn.get(type);
    }

    /** Buttons come and go with their events; those that stay show the time. */
    private timeFunc(): void {
        const wanted = EVENT_BUTTONS.filter(
            ({ name, onlyIn, isThere }) => (!onlyIn || onlyIn === this.map) && hasButton(name) && isThere(),
        );
        if (String(wanted.map(({ type }) => type)) !== String([...this._tmBtn.keys()])) this.updateBtn(wanted);
        for (const one of this.shown) drawEvent(this._tmBtn.get(one.type)!, one);
    }

    private updateBtn(wanted: readonly EventButton[]): void {
        this.clear();
        this.shown = wanted;
        for (const [i, { type, name, shines, open }] of wanted.entries()) {
            const button = FW.FairyMgr.createCom(`ui://主界面/按钮_${name}`, 'pool') as EventCom;
            const [column, line] = [i % _btnColNum, Math.floor(i / _btnColNum)];
            button.name = RightWorldBtnType[type];
            button.setPosition(-_btnColGap * (column + 1), _btnLineGap * line).toParent(this.com.tm('组件_容器'));
            button.setClick(open, this);
            if (shines) button.tmt('t0').play(undefined, -1);
            this._tmBtn.set(type, button);
        }
        this.updateRD();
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
