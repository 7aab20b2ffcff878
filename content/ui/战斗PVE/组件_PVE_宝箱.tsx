import { Body, Page, RightHalf } from '../公用0组件/_sideways';

// Boxes: which kind, how many at once, and the row of rewards for opening them.
export default (
    <Page
        pages={{ 开箱中: ['否', '是'], 积分: ['不足', '可领'], 多个: ['否', '是'], 拥有: ['有', '无'] }}
        motions={{ t1: [{ of: '特效_开宝箱', at: 0, ms: 260, alpha: [0.3, 1] }] }}
    >
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="宝箱" self="stretch" />
        <Body>
            <row gap={12} align="center" h={60} self="stretch">
                <use of="ui://公用0组件/按钮_勾选" name="按钮_跳过动画" />
                <text size={24} color="dim" grow={1}>
                    跳过动画
                </text>
                <use of="ui://公用0组件/按钮_公用_灰_小" name="按钮_详情" title="箱中物品" w={150} />
                <use of="ui://公用0组件/按钮_说明" name="按钮_说明" w={64} h={64} />
            </row>
            <column grow={1} justify="center" align="center" self="stretch">
                <use of="ui://宝箱/组件_开宝箱" name="特效_开宝箱" />
            </column>
            <RightHalf low>
                <column gap={16} when="开箱中=否" self="stretch" keep>
                    <list name="list" item="ui://战斗PVE/组件_PVE_宝箱_项" dir="row" gap={8} h={158} />
                    <row h={104} bg="panel" pad={[0, 18, 0, 18]} gap={16} align="center">
                        <use of="ui://公用0组件/组件_公用_道具_小" name="com_reward" />
                        <column grow={1} gap={8}>
                            <text name="文本_积分" size={24}>
                                {'宝箱积分 {cur}/{max}'}
                            </text>
                            <use of="ui://公用0组件/进度条_公用_黄" name="组件_进度条" title="" self="stretch" />
                        </column>
                        <use of="ui://公用0组件/按钮_公用_绿" name="按钮_领取" title="领取" w={140} />
                    </row>
                    <column gap={10} align="center" pad={[0, 0, 18, 0]} when="拥有=无">
                        <text size={24} color="dim" align="center">
                            防线的首领守着宝箱，集结打赢丧尸也有
                        </text>
                        <row gap={24}>
                            <use of="ui://公用0组件/按钮_公用_蓝_大" name="btn_rally" title="去集结" />
                            <use of="ui://公用0组件/按钮_公用_黄_大" name="btn_line" title="去防线" />
                        </row>
                    </column>
                    <row gap={24} justify="center" pad={[4, 0, 18, 0]} when="拥有=有">
                        <use of="ui://公用0组件/按钮_公用_蓝_大" name="按钮_打开多个" title="打开10个" when="多个=是" />
                        <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_打开" title="打开" />
                    </row>
                </column>
            </RightHalf>
        </Body>
        <use of="ui://公用1/公用_按钮_空" name="btn_pass" left={0} right={0} top={0} bottom={0} when="开箱中=是" />
        <text size={24} color="dim" align="center" left={0} right={0} bottom={60} when="开箱中=是">
            点击跳过
        </text>
    </Page>
);
