/*
 * Puts the badge of the holding force over the capital and keeps it up to date. `load` creates it
 * and then listens for the start and end of the capital's war and for changes of the forces; all
 * of these lead to `updateInfo`, which redraws icon, name and the page for fighting. A tap opens
 * the war's result layer.
 */
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import { followForces, shownForce } from '../map/shownForce';
import { ViewWorldIObjtem } from './ViewWorldIObjtem';

/** The badge over the capital: whose it is. It burns while the forces fight for it. */
export class ViewWorldCaptialForceItem extends ViewWorldIObjtem {
    static override readonly __cname = 'ViewWorldCaptialForceItem';

    private badge!: Com<'ui://世界/组件_世界_首府_头部归属'>;

    override load(parent: Com, cityCom: Com): void {
        const { x, y } = this.pointAt(cityCom, 'forceCom');
        this.badge = FW.FairyMgr.createCom('ui://世界/组件_世界_首府_头部归属', 'pool')!;
        this.badge.setPivot(0.5, 0.5, true).setPosition(x, y);
        // The same object under two names: `com` is the one that the base class knows, `badge` has
        // the exact type that `tm` needs.
        this.com = this.badge.toParent(this.getComParent(parent, 'forceBox', 1_000_000));
        this.badge.setOn('touchBegin', (touch) => touch.stop(), this);
        this.badge.setClick(
            () => void DI.CtrlMgr.getCtrlCaptialWar((war) => war.openLayerCaptialWarResultMain()),
            this,
        );
        DI.CtrlMgr.CtrlRedDot.follow(this, this.badge, RedDotType.RDCaptialDailyReward);
        DI.DIEvent.addEvent(DIEventType.capticalWarStart, this, this.updateInfo);
        followForces(this, this.updateInfo);
        DI.Net.addEvent('CmdCenterCityEndBroMsg', this, this.updateInfo);
        // The first picture doesn't wait for an event.
        this.updateInfo();
        // Comes after the badge is made, since `mapScale` works on it.
        this.followMapScale(this.zoomOf(parent));
    }

    updateInfo(): void {
        const { icon, name } = DI.Ref.RefMgrforce.getRef('id', shownForce(this.id))!;
        this.badge.tm('icon').url = icon;
        this.badge.tm('text_force').text = FW.G_W(name);
        this.badge.setSelectedPage('争夺', DI.ModelMgr.ModelCaptialWar.checkIsEnd() ? '否' : '是');
    }

    override mapScale(scale: number): void {
        // At a map scale of 0.5 the badge is drawn at 2 and so keeps its size on the screen.
        this.badge.setScale(1 / scale);
    }

    override destroy(): void {
        // The badge was created with 'pool' and may be used again, so its touch listener comes off
        // before the base class disposes of it.
        this.badge.removeOn('touchBegin');
        super.destroy();
    }
}
