import type { Element } from '#tools/ui/markup';
import { building } from '../主城地图/_place';

/** Beside the name, where roofs stay free. */
export const BESIDE = 94;

interface Options {
    pages?: Record<string, string[]>;
    /** Where its button stands; what can be had of it stands there, too. */
    head?: [x: number, y: number];
    /** What stands over the building. */
    children?: Element | Element[];
}

/** A building with a use of its own, around the middle of its lot; dark as long as that is locked. */
export const FunctionBuilding = ({ pages, head = [-BESIDE, 64], children }: Options) => (
    <com w={0} h={0} pages={{ 解锁: ['是', '否'], ...pages }}>
        <use
            of="ui://主城地图/组件_建筑"
            name="建筑"
            at={building.at}
            w={building.w}
            h={building.h}
            on={[['解锁=否', { pages: { 解锁: '否' } }]]}
        />
        <box name="点击区域" at={[-125, -160]} w={250} h={230} />
        <box name="位置_名字" at={[0, 64]} w={0} h={0} />
        <box name="位置_操作" at={[0, -20]} w={0} h={0} />
        <box name="head" at={head} w={0} h={0} />
        {children}
    </com>
);
