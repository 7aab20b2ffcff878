import { Page } from '../公用0组件/_sideways';
import { WIDTH } from './_wall';

const SIDEWAYS = '手机=横';
const WIDE = 1446;

// Sleep pods, which are opened one after the other.
export default (
    <Page pages={{ 动画显示: ['否', '是'] }} on={[[SIDEWAYS, { w: WIDE }]]}>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="休眠仓" self="stretch" />
        <column pad={[18, 24, 12, 24]} gap={14} grow={1} self="stretch">
            <row gap={10} align="center" justify="center" self="stretch">
                <text size={24} color="dim">
                    电力只够维持
                </text>
                <text name="lb_time" size={24} color="amber">
                    6天 23:59:59
                </text>
            </row>
            <list
                name="list"
                item="ui://休眠仓抽卡/组件_休眠仓_仓"
                dir="wrap"
                gap={14}
                grow={1}
                self="stretch"
                when="动画显示=否"
            />
        </column>
        <use
            of="ui://休眠仓抽卡/组件_头像墙"
            name="eff"
            at={[(750 - WIDTH) / 2, 330]}
            on={[[SIDEWAYS, { at: [(WIDE - WIDTH) / 2, 120] }]]}
            when="动画显示=是"
        />
    </Page>
);
