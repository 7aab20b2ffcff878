import { Page } from '../公用0组件/_sideways';

const SIDEWAYS = '手机=横';
const [HALF, GAP] = [720, 30];

// The wall of portraits: the light runs over it until somebody steps out.
export default (
    <Page pages={{ 动画显示: ['否', '是'] }} on={[[SIDEWAYS, { w: 2 * HALF + 2 * GAP }]]}>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="长夜招募" self="stretch" />
        <column pad={[14, 15, 14, 15]} gap={16} grow={1} self="stretch">
            <row gap={6} self="stretch" grow={1} on={[[SIDEWAYS, { left: 15, top: 14, bottom: 178, w: HALF }]]}>
                {[0, 1, 2].map((place) => (
                    <use of="ui://休眠仓抽卡/组件_永久抽卡_英雄" name={`star_${place}`} self="stretch" />
                ))}
            </row>
            <column
                gap={14}
                align="center"
                justify="center"
                self="stretch"
                on={[[SIDEWAYS, { right: 15, top: 14, bottom: 14, w: HALF }]]}
            >
                <use of="ui://休眠仓抽卡/组件_头像墙" name="eff" />
                <text name="text_sure" size={24} color="amber" rich align="center" self="stretch">
                    十次之内必有橙色英雄或碎片
                </text>
            </column>
            <use
                of="ui://休眠仓抽卡/组件_永久抽卡_底部"
                name="组件_底部"
                self="center"
                when="动画显示=否"
                keep
                on={[[SIDEWAYS, { left: 24, bottom: 14 }]]}
            />
        </column>
        <image
            name="boom"
            src="ui://公用皮肤/glow"
            at={[125, 300]}
            w={500}
            h={500}
            alpha={0}
            on={[[SIDEWAYS, { at: [880, 120] }]]}
        />
    </Page>
);
