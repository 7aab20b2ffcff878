import { ResourceMgr } from '#engine/ResourceMgr';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { fullScreenPicture } from '#app/utils/fullScreenPicture';

export interface Moment {
    key: RefRows['moment']['key'];
    /** Whom or what its sentence is about. */
    name?: string;
    /** Lies over its picture. */
    icon?: string;
    /** Stands before it. */
    heroId?: number;
}

type MomentCom = Com<'ui://公用1/组件_时刻'>;

/** Plays one of the moments that the game makes much of. */
export function showMoment(com: MomentCom, moment: Moment): void {
    const { key, name = '', icon = '', heroId } = moment;
    const row = DI.Ref.RefMgrmoment.getRef('key', key);
    com.tm('eff_show').setHeadType(row.head);
    fitMoment(com, moment);
    com.tm('icon').url = icon;
    com.tm('hero').url = ResourceMgr.handlePath(DI.Ref.RefMgrhero.getRef('resId', heroId ?? 0)?.image ?? '');
    com.tm('text_words').text = StringUtil.format(row.words, name);
    com.tmt('t0').play();
    FW.playSound(row.sound);
}

/** The stage may have another shape now. */
export function fitMoment(com: MomentCom, { key }: Moment): void {
    const { picture } = DI.Ref.RefMgrmoment.getRef('key', key);
    com.tm('picture').url = ResourceMgr.handlePath(fullScreenPicture(picture));
}
