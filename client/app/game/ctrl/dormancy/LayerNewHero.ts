/*
 * Shows heroes one after another from a queue of ids in the proxy's `initParams`. `init` shows the
 * first, and each tap runs `showEff` again, which takes the next id from the front and closes the
 * layer when none is left. The night scenery is loaded on its own and put behind everything else.
 */
import { ResourceMgr } from '#engine/ResourceMgr';
import { FW } from '#framework/FW';
import { fitToStage } from '#framework/layer/stagePlaces';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

interface NewHeroes {
    ids: readonly number[];
}

/** From this quality on a light turns behind a hero. */
const ORANGE = 4;

/** Presents the heroes who have joined the player, one for each tap. */
export class LayerNewHero extends GameLayer.of('ui://公用1/组件_获得英雄')<NewHeroes> {
    static override readonly __cname = 'LayerNewHero';
    private night: Com<'ui://公用1/组件_获得英雄_夜'> | undefined;

    override async initAsync(): Promise<void> {
        const night = await FW.FairyMgr.createComAsync('ui://公用1/组件_获得英雄_夜');
        // The layer may have closed while this was loading. The scenery then has no parent that
        // would destroy it, so that is done here.
        if (!this.isValid) night?.destroy();
        else if (night) this.night = this.container.addChildAt(night, 0);
    }

    override init(): void {
        this.com.tm('按钮_空').setClick(this.showEff, this);
        this.com.tmt('t1').play(undefined, -1);
        this.showEff();
    }

    protected override fitContainer(): void {
        super.fitContainer();
        // The scenery may not have arrived yet when the container is fitted.
        if (this.night) fitToStage(this.night);
    }

    /** The next one, or the end. */
    private showEff(): void {
        const [heroId, ...ids] = this.proxy.initParams.ids;
        // What is left is written back at once, because `getNewHero` reads it to put later heroes
        // behind those who wait. From [3, 5, 8] hero 3 is shown, and [5, 8] stays.
        this.proxy.initParams = { ids };
        // An empty queue gives undefined here, so the tap after the last hero closes the layer,
        // and so does loading it with no ids.
        if (!heroId) {
            this.unload();
            return;
        }
        const { com } = this;
        const { name, quality, type, desc, home } = DI.Ref.RefMgrhero.getRef('resId', heroId)!;
        const job = DI.Ref.RefMgrheroJob.getRef('jobId', type)!;
        com.setSelectedPage('稀有', quality >= ORANGE ? '是' : '否');
        com.tm('hero').updateByRefId(heroId, true);
        if (this.night) this.night.tm('home').url = ResourceMgr.handlePath(home);
        com.tm('text_name').text = name;
        com.tm('text_name').color = DI.Ref.RefMgrresheroquality.getRef('quality', quality)!.color;
        com.tm('icon_job').url = job.iconUrl;
        com.tm('text_job').text = job.name;
        com.tm('text_desc').text = desc ?? '';
        com.tmt('t0').play();
        FW.playSound('hero');
    }
}

export const NewHero = GameLayerProxy.of('NewHero', LayerNewHero);
