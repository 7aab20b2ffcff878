import type { Element } from '#tools/ui/markup';
import { building } from '../主城地图/_place';

interface Options {
    pages?: Record<string, string[]>;
    /** What stands over the building. */
    children?: Element | Element[];
}

/** A building with a use of its own, around the middle of its lot; dark as long as that is locked. */
export const FunctionBuilding = ({ pages, children }: Options) => (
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
        <box name="head" at={[0, -165]} w={0} h={0} />
        {children}
    </com>
);
