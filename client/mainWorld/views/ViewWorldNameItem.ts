/*
 * Puts a city's name plate on the world map, with a time hint for cities of the diamonds type and
 * another for the capital. load places the parts in separate layers of the parent, sets the
 * plate's colour page through force, and hands the item on to follow later changes of holder and
 * zoom. The picture of the name comes later than the plate, so loadNameImage then brings it up to
 * the current visibility and scale. The diamonds hint depends both on the plate being visible and
 * on who holds the city, which is why setVisible and force each end in showContest.
 */
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { CAPITAL, CityType, NOBODY } from '#app/game/model/world/cityRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import { EngineMain } from '#engine/EngineMain';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import type { Obj } from '#platform/ui/Obj';
import type { Picture } from '#platform/ui/Picture';
import { followForces, shownForce } from '../map/shownForce';
import { ViewWorldIObjtem } from './ViewWorldIObjtem';

/** Names keep their size on the screen. */
const SIZE = 0.95;
/** What the plate has on both sides of the name. */
const EDGE = 18;
/**
 * Passed along with a frame name such as city_12 for the city with id 12.
 */
const NAMES = 'res/world/cityName';
/**
 * Shared by the layers of the light and the diamond, which come after the box at 2 and its text at
 * 3.
 */
const EFFECTS_ORDER = 4;

/** The name below a city, in the colour of whoever holds it; and when it can be fought for, if not always. */
export class ViewWorldNameItem extends ViewWorldIObjtem {
    static override readonly __cname = 'ViewWorldNameItem';

    /**
     * Set first of all in load, because force, isAt and showContest read it without a check.
     */
    private plate!: Com<'ui://世界/组件_世界_城池名字'>;
    /**
     * Undefined until the atlas has delivered it, so whatever uses it has to allow for its
     * absence.
     */
    private nameImage: Picture | undefined;
    /**
     * The last page chosen on the plate. As it starts at 0, a first force of 0 selects no page.
     */
    private shownForce = 0;
    /** What tells of the evenings on which cities like this can be taken, with its icon and its light. */
    private contest: { box: Com; text: Com; effect: Com; diamond: Com } | undefined;
    /**
     * Only the item of the capital has this.
     */
    private capitalTime: { box: Com; text: Com } | undefined;

    /**
     * The plate has to exist before force colours it, and the hints before force too, since it
     * ends by deciding whether the contest is seen.
     */
    override load(parent: Com, cityCom: Com): void {
        this.loadCityName(parent, cityCom);
        const { cityType } = DI.Ref.RefMgrcity.getRef('id', this.id)!;
        if (cityType === CityType.diamonds) this.loadCityWarTime(parent, cityCom);
        if (this.id === CAPITAL) this.loadCapitalTime(parent, cityCom);
        this.force();
        followForces(this, this.force);
        this.followMapScale(this.zoomOf(parent));
    }

    /**
     * Spreading an absent hint adds nothing, and the filter drops a picture that hasn't come yet.
     * Both hints use the keys box and text, so the merge relies on a city having at most one of
     * them.
     */
    protected override get words(): Obj[] {
        return [this.com, this.nameImage, ...Object.values({ ...this.contest, ...this.capitalTime })].filter(
            (part) => part !== undefined,
        );
    }

    // ---- the name

    private loadCityName(parent: Com, cityCom: Com): void {
        const { x, y } = this.pointAt(cityCom, 'nameCom');
        this.plate = FW.FairyMgr.createCom('ui://世界/组件_世界_城池名字', 'pool')!;
        this.com = this.plate.setPosition(x, y).toParent(this.getComParent(parent, 'plates', 1));
        void this.loadNameImage(this.getComParent(parent, 'names', 2));
    }

    /**
     * load doesn't wait for this, so the item can be hidden, zoomed or destroyed before the
     * picture is there.
     */
    private async loadNameImage(layer: Com): Promise<void> {
        const image = await EngineMain.newGImageFrameAtlas(`city_${this.id}`, NAMES);
        // Destroyed in the meantime: destroy found no picture to remove, so the late one has to be
        // disposed of here.
        if (!this.isValid) {
            image.destroy();
            return;
        }
        this.nameImage = image;
        const { plate } = this;
        // A picture 100 wide gives a background of 100 + 2 * 18 = 136, placed at x = -68 so that
        // it is centred on the plate's origin.
        const width = image.width + 2 * EDGE;
        plate.tm('text_name').setSize(image.width, image.height);
        plate
            .tm('bg')
            .setSize(width, plate.tm('bg').height)
            .setPosition(-width / 2, plate.tm('bg').y);
        // The picture isn't a child of the plate but lies in a layer of its own, so it needs the
        // plate's position, and its centre as the anchor.
        image.setPivot(0.5, 0.5, true).setPosition(plate.x, plate.y).toParent(layer);
        // setVisible may have run while there was no picture to hide.
        image.visible = plate.visible;
        // Earlier calls of mapScale passed the picture over for the same reason.
        this.mapScale(this.zoomOf(layer));
        this.makeWay();
    }

    /** Whether a point of the stage lies on the name. */
    isAt(stageX: number, stageY: number): boolean {
        const bg = this.plate.tm('bg');
        // Taking the point into the background's own coordinates accounts for the plate's place
        // and scale.
        const { x, y } = bg.globalToLocal(stageX, stageY);
        return this.plate.visible && bg.contains(x, y);
    }

    // ---- when it can be fought for

    /** The first evening window of such cities. */
    private loadCityWarTime(parent: Com, cityCom: Com): void {
        const { x, y } = this.pointAt(cityCom, 'cityTime');
        // The name is appended to a common address. All the pieces get the same point, so they
        // line up as one hint although they lie in different layers.
        const part = (name: string, layer: string, order: number): Com =>
            FW.FairyMgr.createCom(`ui://世界/组件_世界_城池争夺时间${name}`, 'pool')!
                .setPosition(x, y)
                .toParent(this.getComParent(parent, layer, order));
        const contest = {
            box: part('', 'timeBoxNode', 2),
            text: part('_文本', 'timeBoxTextNode', 3),
            effect: part('_钻石特效', 'timeBoxEffNode', EFFECTS_ORDER),
            diamond: part('_钻石', 'cityDiamonds', EFFECTS_ORDER),
        };
        this.contest = contest;
        // Windows of [[19, 20], [21, 22]] would show 19:00 and 20:00. The default keeps an empty
        // list from throwing here.
        const [[start, end] = []] = DI.Ref.RefMgrcityType.getRef('type', CityType.diamonds)!.attackTime;
        contest.text.tm('文本_时间').setVar('start', `${start}:00`).setVar('end', `${end}:00`).flushVars();
        // Keeps a touch on the diamond from going on to handlers further up.
        contest.diamond.setOn('touchBegin', (touch) => touch.stop(), this);
        contest.diamond.setClick(this.onClickDiamond, this);
    }

    private onClickDiamond(): void {
        // Once a force is shown as the holder, a tap on the diamond does nothing.
        if (shownForce(this.id) !== NOBODY) return;
        void DI.CtrlMgr.getCtrlMainWorld((world) => {
            // The camera's move isn't awaited, so the tip loads while it is still under way.
            void world.mainWorldEcs.cameraAtCity(this.id);
            world.worldCityDiamondsTip.load();
        });
    }

    private loadCapitalTime(parent: Com, cityCom: Com): void {
        const { x, y } = this.pointAt(cityCom, 'cityTime');
        const part = (name: string, layer: string, order: number): Com =>
            FW.FairyMgr.createCom(`ui://世界/组件_世界_首府争夺时间${name}`, 'pool')!
                .setPosition(x, y)
                .toParent(this.getComParent(parent, layer, order));
        this.capitalTime = { box: part('', 'timeBoxNode', 2), text: part('_文本', 'timeBoxTextNode', 3) };
        // Both events lead to the same method, which asks the model how things stand instead of
        // relying on what the event brings.
        DI.DIEvent.addEvent(DIEventType.capticalWarStart, this, this.updateCaoticalWarTime);
        DI.Net.addEvent('CmdCenterCityEndBroMsg', this, this.updateCaoticalWarTime);
        this.updateCaoticalWarTime();
    }

    /** When the next war for the capital begins, or that it goes on. */
    updateCaoticalWarTime(): void {
        // The method is public and does nothing on an item without the capital's hint.
        if (!this.capitalTime) return;
        const field = this.capitalTime.text.tm('文本_时间');
        if (!DI.ModelMgr.ModelCaptialWar.checkIsEnd()) return void field.setVar('time', FW.G_W('进行中')).flushVars();
        // The model gives the time left until the start, not a moment, so it is added to the
        // present.
        const start = TimeUtil.time2Date(TimeUtil.now() + DI.ModelMgr.ModelCaptialWar.getNextCaptialWarTime());
        // Only the minutes are padded, and Date counts months from 0: 5 March at 9:05 reads 3月5日
        // 9:05.
        const minutes = String(start.getMinutes()).padStart(2, '0');
        const time = StringUtil.format(
            FW.G_W('{0}月{1}日 {2}:{3}'),
            start.getMonth() + 1,
            start.getDate(),
            start.getHours(),
            minutes,
        );
        field.setVar('time', time).flushVars();
    }

    // ---- who holds it

    /** An own city needs no hint when to take it; others' hints depend on what there is to win. */
    force(): void {
        const force = shownForce(this.id);
        if (force !== this.shownForce) this.plate.setSelectedPage('势力', String(force));
        this.shownForce = force;
        // Runs even if the force is the same as before, so that a hint made since then gets its
        // visibility as well.
        this.showContest();
    }

    private showContest(): void {
        if (!this.contest) return;
        const isVisible = this.plate.visible && !DI.ModelMgr.ModelMainWorldCity.checkCityIsSelfForce(this.id);
        for (const part of Object.values(this.contest)) part.visible = isVisible;
    }

    /**
     * showContest comes last because it reads the plate's visibility, which has to be settled by
     * then. The picture and the capital's hint are set one by one, as they aren't children of the
     * plate.
     */
    override setVisible(visible: boolean): void {
        super.setVisible(visible);
        if (this.nameImage) this.nameImage.visible = visible;
        for (const part of Object.values(this.capitalTime ?? {})) part.visible = visible;
        this.showContest();
    }

    override mapScale(scale: number): void {
        // Dividing cancels the map's zoom: at scale 2 a part gets 0.475, which the map doubles to
        // 0.95 again.
        const size = SIZE / scale;
        for (const part of this.words) part.setScale(size);
    }

    override destroy(): void {
        this.nameImage?.destroy();
        // The diamond came from the pool, so the handler is taken off before it is given back.
        this.contest?.diamond.removeOn('touchBegin');
        for (const part of Object.values({ ...this.contest, ...this.capitalTime })) FW.FairyMgr.deleteObject(part);
        super.destroy();
    }
}
