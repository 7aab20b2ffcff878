import { ResourceMgr } from '#engine/ResourceMgr';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import type { ViewEffectHead } from '#app/game/fguiExtend/ViewEffectHead';

export interface Moment {
    key: RefRows['moment']['key'];
    /** Whom or what its sentence is about. */
    name: string;
    /** Lies over its picture. */
    icon?: string;
}

/** Plays one of the moments that the game makes much of. */
export function showMoment(
    com: Com<'ui://公用1/组件_时刻'>,
    head: ViewEffectHead,
    { key, name, icon = '' }: Moment,
): void {
    const row = DI.Ref.RefMgrmoment.getRef('key', key);
    head.setHeadType(row.head);
    com.tm('picture').url = ResourceMgr.handlePath(row.picture);
    com.tm('icon').url = icon;
    com.tm('text_words').text = StringUtil.format(row.words, name);
    com.tmt('t0').play();
    FW.playSound(row.sound);
}
