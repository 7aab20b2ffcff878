import { GoodsType } from '../../ref/goodsRules';

/** What is known of shown goods besides their id and count. */
export interface GoodsDetails {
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
    /** What the slot's `updateByRefId` is told after id and count. */
    tell: (details: GoodsDetails) => unknown[];
}

const slot = (name: string, colors: string, tell: GoodsSlot['tell'] = () => []): GoodsSlot => ({
    address: `ui://公用0组件/组件_公用_${name}`,
    colors,
    tell,
});

const things = slot('道具', 'resitemquality', ({ crit }) => [crit]);
const buildings = slot('建筑碎片', 'resbuildquality');
const heroes = slot('英雄头像框', 'resheroquality', ({ level, evolute }) => [level, undefined, evolute]);
const skills = slot('技能框', 'resskillquality');

/** How goods of each kind are shown. */
export const goodsSlots: { readonly [Type in GoodsType]?: GoodsSlot } = {
    [GoodsType.playerAtt]: things,
    [GoodsType.item]: things,
    [GoodsType.title]: things,
    [GoodsType.build]: buildings,
    [GoodsType.buildFragment]: buildings,
    [GoodsType.soldier]: slot('兵种头像框', 'ressoldierquality', ({ level }) => [level]),
    [GoodsType.hero]: heroes,
    [GoodsType.heroFragment]: heroes,
    [GoodsType.skill]: skills,
    [GoodsType.skillFragment]: skills,
    [GoodsType.equip]: slot('装备', 'resequipquality'),
    [GoodsType.heroAwake]: slot('英雄觉醒道具', 'resheroquality'),
};
