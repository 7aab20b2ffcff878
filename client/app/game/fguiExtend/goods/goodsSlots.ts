import { GoodsType } from '#app/ref/goodsRules';
import type { ViewGoodsItem } from './ViewGoodsItem';
import type { ViewHeroItem } from '#app/game/fguiExtend/heroes/ViewHeroItem';
import type { Count, ViewItemBase } from '../ViewItemBase';

/** Goods as somebody wants them shown. */
export interface ShownGoods {
    refId: number;
    count?: Count;
    /** Of heroes; of soldiers their quality. */
    level?: number;
    /** A reward that came doubled. */
    crit?: unknown;
    /** An awakened hero. */
    evolute?: boolean;
}

interface GoodsSlot {
    /** The address of the slot in its large form; the small one ends in "_小". */
    address: string;
    /** The table that gives names their colour by quality. */
    colors: string;
    show(item: ViewItemBase, goods: ShownGoods): void;
}

function slot<Item extends ViewItemBase>(
    name: string,
    colors: string,
    show = (item: Item, { refId, count }: ShownGoods): void => item.updateByRefId(refId, count),
): GoodsSlot {
    return { address: `ui://公用0组件/组件_公用_${name}`, colors, show };
}

const things = slot<ViewGoodsItem>('道具', 'resitemquality', (item, { refId, count, crit }) =>
    item.updateByRefId(refId, count, crit),
);
const heroes = slot<ViewHeroItem>('英雄头像框', 'resheroquality', (item, { refId, count, level, evolute }) =>
    item.updateByRefId(refId, count, level, undefined, evolute),
);
const buildings = slot('建筑碎片', 'resbuildquality');
const skills = slot('技能框', 'resskillquality');

/** How goods of each kind are shown. */
export const goodsSlots: { readonly [Type in GoodsType]?: GoodsSlot } = {
    [GoodsType.playerAtt]: things,
    [GoodsType.item]: things,
    [GoodsType.title]: things,
    [GoodsType.build]: buildings,
    [GoodsType.buildFragment]: buildings,
    [GoodsType.soldier]: slot('兵种头像框', 'ressoldierquality', (item, { refId, count, level }) =>
        item.updateByRefId(refId, count, level),
    ),
    [GoodsType.hero]: heroes,
    [GoodsType.heroFragment]: heroes,
    [GoodsType.skill]: skills,
    [GoodsType.skillFragment]: skills,
    [GoodsType.equip]: slot('装备', 'resequipquality'),
    [GoodsType.heroAwake]: slot('英雄觉醒道具', 'resheroquality'),
};
