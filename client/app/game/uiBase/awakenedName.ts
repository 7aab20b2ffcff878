import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';

/** What a hero is called once he has been awakened. */
export const awakenedName = (name: string): string => StringUtil.format(FW.G_W('觉醒·{0}'), name);
