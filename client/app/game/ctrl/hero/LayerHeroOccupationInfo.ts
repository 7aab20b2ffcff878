/*
 * Lists the jobs of heroes with the two skills of each, straight from the tables. They are drawn
 * once at the start and no records are followed.
 */
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** The kinds of heroes, and what each does as a second general. */
export class LayerHeroOccupationInfo extends GameLayer.of('ui://英雄新/组件_英雄_类型') {
    static override readonly __cname = 'LayerHeroOccupationInfo';

    override init(): void {
        const list = this.com.tm('list');
        list.init(this, this.drawJob);
        list.update(DI.Ref.RefMgrheroJob.getRefAll());
    }

    private drawJob(_: number, item: Com<'ui://英雄新/组件_英雄_类型_行'>, job: RefRows['heroJob']): void {
        item.title = job.name;
        item.icon = job.iconUrl;
        // Only the first number of each pair member is used. A skill's row is found under commonId
        // + 1, so 2100 leads to 2101. The place in the array, 0 or 1, picks the parts ending in 1
        // or 2.
        [job.firstSkill, job.secondSkill].forEach(([commonId], i) => {
            const skill = DI.Ref.RefMgrskill.getRef('resId', commonId! + 1)!;
            item.tm(`skill${i + 1}`).updateByRefId(skill.resId);
            item.tm(`name${i + 1}`).text = skill.name;
            item.tm(`desc${i + 1}`).text = skill.desc;
        });
    }
}

export const HeroOccupationInfo = GameLayerProxy.of('HeroOccupationInfo', LayerHeroOccupationInfo);
