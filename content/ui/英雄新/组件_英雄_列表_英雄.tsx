import { Badge } from '../公用0组件/_button';

// A hero in the list, with room for the light around him: his card, and his power or the fragments that there are for him.
export default (
    <button
        w={176}
        h={290}
        pages={{ 状态: ['已拥有', '未拥有', '可招募'], 红点: ['无', '有'], 编队: ['否', '是'] }}
        motions={{
            t0: [
                { of: 'light', at: 0, ms: 900, alpha: [0.25, 1] },
                { of: 'light', at: 900, ms: 900, alpha: [1, 0.25] },
            ],
        }}
    >
        <use of="ui://公用0组件/组件_英雄卡牌" name="card" at={[4, 6]} touchable={false} />
        <image name="light" src="ui://公用皮肤/select" at={[0, 2]} w={176} h={244} when="状态=可招募" />
        <box bg="tag-gold" at={[6, 70]} w={74} h={32} when="编队=是">
            <text size={24} at={[8, 1]}>
                编队
            </text>
        </box>
        <row at={[4, 246]} w={168} h={40} gap={4} justify="center" align="center" when="状态=已拥有">
            <image src="icon:swords-emblem" w={20} h={20} tint="amber" />
            <text name="text_power" size={24} color="gold" outline>
                128.5K
            </text>
        </row>
        <use of="ui://公用0组件/进度条_公用_蓝" name="bar_fragment" at={[10, 250]} w={156} h={30} when="状态=未拥有" />
        <box bg="btn-gold" at={[18, 244]} w={140} h={44} when="状态=可招募">
            <text size={24} align="center" outline at={[0, 6]} w={140}>
                招募
            </text>
        </box>
        <Badge right={3} top={4} />
    </button>
);
