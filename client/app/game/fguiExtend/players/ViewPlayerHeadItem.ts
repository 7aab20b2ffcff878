import { ResourceMgr } from '#engine/ResourceMgr';
import { ViewExtend } from '#framework/fgui/ViewExtend';
import type { Loader } from '#platform/ui/Loader';
import { DI } from '#app/controller/DI';

/** What records say of a player, in part. */
interface Player {
    avatar?: string;
    force?: number;
}

/** A player's head: one of the heroes, in the frame of that hero. */
export class ViewPlayerHeadItem extends ViewExtend {
    static override readonly __cname: string = 'ViewPlayerHeadItem';
    protected readonly isSmall: boolean = false;

    /** `avatar` is the id of a hero; players without one have the common head. */
    updateHead(avatar?: number | string): void {
        const { RefMgrhero, RefMgrresheroquality, RefMgrgameConfig } = DI.Ref;
        const hero = RefMgrhero.getRef('resId', Number(avatar));
        const frame = RefMgrresheroquality.getRef('quality', hero?.quality ?? 0);
        const nobody = RefMgrgameConfig.getRef(
            'key',
            this.isSmall ? 'maleDefaultHeadIconSmall' : 'maleDefaultHeadIcon',
        );
        const icon = hero ? (this.isSmall ? hero.smallIcon : hero.icon) : nobody.value;
        this.icon = ResourceMgr.handlePath(icon);
        this.tmone<Loader>('icon_quality').url = (this.isSmall ? frame?.smallIconBg : frame?.iconBg) ?? '';
    }

    /** 0: without the sign of a force. */
    setForce(force = 0): void {
        const sign = DI.Ref.RefMgrforce.getRef('id', force)?.icon2;
        this.tmone<Loader>('icon_force').url = sign ?? '';
        this.setSelectedPage('阵营', sign ? '有' : '无');
    }

    setAwake(evolute?: boolean): void {
        this.setSelectedPage('神将', evolute ? '是' : '否');
    }

    updateByCmdX({ avatar, force }: Player): void {
        this.updateHead(avatar);
        this.setForce(force);
    }

    override resetItem(): void {
        this.icon = '';
        this.setForce(0);
        this.setAwake(false);
    }
}
