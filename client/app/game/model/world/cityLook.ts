import { DI } from '#app/controller/DI';
import { CAPITAL, CityType } from './cityRules';
import { snowOf } from './worldFiles';

/** The component that shows a city: its own, or that of its kind. The capital's shows its gates, too. */
export function cityLook(cityId: number, season = DI.ModelMgr.ModelTime.getSeasonIdx()): string {
    const { cityType, icon } = DI.Ref.RefMgrcity.getRef('id', cityId)!;
    if (cityType === CityType.gate) return cityLook(CAPITAL, season);
    const address = icon || DI.Ref.RefMgrcityType.getRef('type', cityType)!.icon;
    return address.replace('/组件', `${snowOf(season)}/组件`);
}
