import { Page } from '../公用0组件/_sideways';
import { grid } from './_size';

const [WIDTH, HEIGHT] = grid(1680);
/** In a wide window the buttons stand beside the map, one below the other. */
const ASIDE = 300;
const ROOM = 702;
const GAP = 12;

/** The place of a button in its row, and in that column. */
function placeOf(row: number, i: number, buttons: number, below: number) {
    const w = (ROOM + GAP) / buttons - GAP;
    const wide = { w: ASIDE - 48, at: [0, (below + i) * 84] as [number, number] };
    return { w, at: [i * (w + GAP), row * 72] as [number, number], wide };
}

interface Button {
    name: string;
    title: string;
    place: ReturnType<typeof placeOf>;
}

const Show = ({ name, title, page, place: { wide, ...place } }: Button & { page: string }) => (
    <use
        of="ui://公用0组件/按钮_分页"
        name={name}
        title={title}
        {...place}
        on={[
            [`显示=${page}` as never, { pages: { 选中: '是' } }],
            ['手机=横', wide],
        ]}
    />
);

const Way = ({ name, title, place: { wide, ...place } }: Button) => (
    <use of="ui://公用0组件/按钮_公用_蓝_小" name={name} title={title} {...place} on={[['手机=横', wide]]} />
);

/** The world as a map that can be dragged to both sides, with what else it can show. */
export default (
    <Page pages={{ 显示: ['英雄', '异兽', '视察'] }}>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="世界地图" self="stretch" />
        <box name="node_map" grow={1} self="stretch" on={[['手机=横', { left: 0, right: ASIDE, top: 96, bottom: 0 }]]}>
            <use of="ui://世界小地图/组件_世界_小地图_缩放_图" name="map" at={[0, 0]} w={WIDTH} h={HEIGHT} />
        </box>
        <column pad={[20, 24, 24, 24]} on={[['手机=横', { w: ASIDE, right: 0, top: 96, bottom: 0 }]]}>
            <box w={ROOM} h={72 + 64} on={[['手机=横', { w: ASIDE - 48, h: 5 * 84 }]]}>
                <Show name="btn_hero" title="我的英雄" page="英雄" place={placeOf(0, 0, 3, 0)} />
                <Show name="btn_invasion" title="异兽入侵" page="异兽" place={placeOf(0, 1, 3, 0)} />
                <Show name="btn_visible" title="待视察" page="视察" place={placeOf(0, 2, 3, 0)} />
                <Way name="btn_sign" title="标记列表" place={placeOf(1, 0, 2, 3)} />
                <Way name="btn_search" title="搜索城池" place={placeOf(1, 1, 2, 3)} />
            </box>
        </column>
    </Page>
);
