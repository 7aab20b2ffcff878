import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { DI } from '#app/controller/DI';
import type { CorpseInvasionHomeVo } from '#app/game/model/duplicate/ModelDuplicate';

/** Tries that are left for the corpse invasion today, and how many there were with those that were bought. Nothing as long as nobody has told. */
export function triesInWords(home: CorpseInvasionHomeVo | undefined): string {
    if (!home) return '';
    const free = DI.Ref.RefMgrcorpseInvasionConfig.getRef('key', 'freeTimes').value;
    const times = home.times;
    const text = FW.G_W('今日剩余次数：[color={0}]{1}[/color]/{2}');
    return StringUtil.format(text, times ? '#52a731' : '#cb3737', times, free + home.purchaseTimes);
}
