import { Page } from '../公用0组件/_sideways';

const SIDEWAYS = '手机=横';

// Everything that is written to the player: letters and notices, and news of the war.
export default (
    <Page
        pages={{
            c_showType: ['默认', '系统信息', '公告', '客服', '战斗报告', '斥候情报', '国令状态', '护国军'],
            客服: ['无', '有'],
        }}
        on={[[SIDEWAYS, { w: 1472 }]]}
    >
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="邮件" self="stretch" />
        <column pad={[12, 24, 16, 24]} grow={1} self="stretch">
            <row
                name="g_normal"
                h={112}
                justify="between"
                self="stretch"
                on={[[SIDEWAYS, { justify: 'start', gap: 60 }]]}
            >
                <list
                    name="list_enter1"
                    item="ui://邮件/按钮_入口"
                    dir="row"
                    w={214}
                    h={112}
                    on={[['客服=有', { w: 296 }]]}
                />
                <list
                    name="list_enter2"
                    item="ui://邮件/按钮_入口"
                    dir="row"
                    w={450}
                    h={112}
                    on={[['客服=有', { w: 396 }]]}
                />
            </row>
            <image src="ui://公用皮肤/fill-gold" self="stretch" h={4} />
            <use
                of="ui://邮件/组件_系统信息"
                name="g_infos"
                grow={1}
                self="stretch"
                when="c_showType=系统信息"
                on={[[SIDEWAYS, { pages: { 手机: '横' } }]]}
            />
            <use of="ui://邮件/组件_公告" name="g_notice" grow={1} self="stretch" when="c_showType=公告" />
            <use of="ui://邮件/组件_战斗报告" name="g_battles" grow={1} self="stretch" when="c_showType=战斗报告" />
            <use of="ui://邮件/组件_斥候情报" name="组件_斥候情报" grow={1} self="stretch" when="c_showType=斥候情报" />
            <use of="ui://邮件/组件_国令状态" name="组件_国令状态" grow={1} self="stretch" when="c_showType=国令状态" />
            <use of="ui://邮件/组件_护国军" name="组件_护国军" grow={1} self="stretch" when="c_showType=护国军" />
        </column>
    </Page>
);
