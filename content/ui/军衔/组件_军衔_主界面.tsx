import { Body, Page, RightHalf } from '../公用0组件/_sideways';

// A military rank: what leads to it, what it allows, and what comes with it.
export default (
    <Page pages={{ 可激活: ['否', '是'], 条件: ['有', '无'] }} on={[['手机=横', { w: 1476 }]]}>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" self="stretch" />
        <Body gap={12}>
            <row grow={1} self="stretch" align="center" justify="between">
                <use of="ui://公用0组件/按钮_左" name="btn_left" w={88} h={88} />
                <box w={420} self="stretch">
                    <loader src="ui://公用皮肤/glow" left={0} right={0} top={0} bottom={0} alpha={0.7} fit="inside" />
                    <loader name="icon_ militaryrank " left={50} right={50} top={20} bottom={62} fit="inside" />
                    <use of="ui://军衔/按钮_累计特权" name="按钮_累计特权查看" left={120} right={120} bottom={4} />
                </box>
                <use of="ui://公用0组件/按钮_右" name="btn_right" w={88} h={88} />
            </row>
            <use of="ui://公用0组件/组件_小标题" name="title_condition" title="晋升条件" self="stretch" />
            <list name="list_condition" item="ui://军衔/组件_军衔_条件" gap={8} h={256} self="stretch" when="条件=有" />
            <box h={256} self="stretch" when="条件=无">
                <text size={24} color="dim" at={[16, 12]}>
                    上任当晚就发了，没有人来考。
                </text>
            </box>
            <RightHalf gap={12} low>
                <use of="ui://公用0组件/组件_小标题" name="title_addition" title="军衔特权" self="stretch" />
                <list
                    name="list_addition"
                    item="ui://军衔/组件_军衔_特权"
                    dir="wrap"
                    columns={4}
                    gap={10}
                    columnGap={10}
                    h={354}
                    self="stretch"
                />
                <row h={110} gap={20} align="center" self="stretch">
                    <list
                        name="list_reward"
                        item="ui://公用0组件/组件_公用_物品_小"
                        dir="row"
                        gap={10}
                        h={92}
                        grow={1}
                    />
                    <use
                        of="ui://公用0组件/按钮_公用_黄_大"
                        name="btn_activate"
                        title="激活"
                        w={240}
                        on={[['可激活=否', { grayed: true }]]}
                    />
                </row>
            </RightHalf>
        </Body>
    </Page>
);
