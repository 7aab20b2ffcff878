import { grid } from './_size';

const [WIDTH, HEIGHT] = grid(1680);

const Show = ({ name, title, page }: { name: string; title: string; page: string }) => (
    <use
        of="ui://公用0组件/按钮_分页"
        name={name}
        title={title}
        grow={1}
        on={[[`显示=${page}` as never, { pages: { 选中: '是' } }]]}
    />
);

/** The world as a map that can be dragged to both sides, with what else it can show. */
export default (
    <com w={750} h={1334} bg="page" pages={{ 显示: ['英雄', '异兽', '视察'] }}>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="世界地图" self="stretch" />
        <box name="node_map" grow={1} self="stretch">
            <use of="ui://世界小地图/组件_世界_小地图_缩放_图" name="map" at={[0, 0]} w={WIDTH} h={HEIGHT} />
        </box>
        <column gap={14} pad={[20, 24, 28, 24]}>
            <row gap={12} align="center">
                <Show name="btn_hero" title="我的英雄" page="英雄" />
                <Show name="btn_invasion" title="异兽入侵" page="异兽" />
                <Show name="btn_visible" title="待视察" page="视察" />
            </row>
            <row gap={12} align="center">
                <use of="ui://公用0组件/按钮_公用_蓝_小" name="btn_sign" title="标记列表" grow={1} />
                <use of="ui://公用0组件/按钮_公用_蓝_小" name="btn_search" title="搜索城池" grow={1} />
            </row>
        </column>
    </com>
);
