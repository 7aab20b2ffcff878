import { Body, Page, RightHalf } from '../公用0组件/_sideways';

// Fragments of heroes that nobody needs any more become other goods.
export default (
    <Page pages={{ 空: ['否', '是'], 选中: ['无', '有'] }} on={[['手机=横', { w: 1476 }]]}>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="英雄分解" self="stretch" />
        <Body>
            <row gap={10} align="center" self="stretch">
                <list name="list_tab" item="ui://英雄/按钮_分解_品质" dir="row" gap={4} grow={1} h={56} />
                <use of="ui://公用0组件/按钮_公用_蓝_小" name="按钮_筛选" title="筛选" w={116} />
            </row>
            <box grow={1} self="stretch">
                <list
                    name="list"
                    item="ui://英雄/组件_分解_碎片"
                    dir="wrap"
                    columns={4}
                    gap={14}
                    columnGap={18}
                    left={0}
                    right={0}
                    top={0}
                    bottom={0}
                />
                <use
                    of="ui://公用0组件/组件_空状态"
                    title="没有可分解的碎片"
                    left={0}
                    right={0}
                    top={90}
                    when="空=是"
                    on={[['手机=横', { right: -726 }]]}
                />
            </box>
            <RightHalf low>
                <row align="center" justify="between" self="stretch" when="空=否" keep>
                    <text name="text_select" size={24}>
                        已选2种
                    </text>
                    <text size={24} color="dim">
                        锁定的碎片不会被分解
                    </text>
                </row>
                <use of="ui://公用0组件/组件_小标题" title="分解十次可获得" self="stretch" when="空=否" keep />
                <text
                    size={24}
                    color="dim"
                    align="center"
                    wrap
                    self="stretch"
                    h={120}
                    when="选中=无"
                    on={[['空=是', { alpha: 0 }]]}
                >
                    点选不要的碎片，这里就会列出能换回什么。
                </text>
                <list
                    name="list_reward"
                    item="ui://公用0组件/组件_公用_物品"
                    dir="row"
                    gap={14}
                    h={120}
                    self="stretch"
                    when="选中=有"
                />
                <row gap={30} justify="center" self="stretch" when="空=否" keep>
                    <use of="ui://公用0组件/按钮_公用_蓝_大" name="按钮_分解一次" title="分解一次" />
                    <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_分解十次" title="分解十次" />
                </row>
            </RightHalf>
        </Body>
    </Page>
);
