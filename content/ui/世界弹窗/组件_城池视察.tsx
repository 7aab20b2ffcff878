/** A city that zombies keep from the player: who they are, and what waits behind them. */
export default (
    <com w={620} bg="dialog" pages={{ 状态: ['派遣', '清除', '领取'], 围城: ['否', '是'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" self="stretch" />
        <column pad={[24, 32, 28, 32]} gap={16} align="center">
            <text
                name="text_desc"
                size={24}
                wrap
                self="stretch"
                on={[
                    ['状态=领取', { text: '丧尸已经清除，百姓在等你视察。' }],
                    ['围城=是', { text: '丧尸兵临城下！城中的英雄每击退一支丧尸，都有奖励。' }],
                ]}
            >
                城中还有丧尸游荡。派英雄清除它们，就能领取这座城池的奖励。
            </text>
            <use
                of="ui://公用0组件/组件_小标题"
                title="城中丧尸"
                self="stretch"
                when="状态=派遣|清除"
                on={[['围城=是', { title: '城外丧尸' }]]}
            />
            <list
                name="list_zombie"
                item="ui://世界弹窗/组件_城池视察_丧尸"
                gap={8}
                w={556}
                h={200}
                when="状态=派遣|清除"
                on={[['围城=是', { h: 304 }]]}
            />
            <use
                of="ui://公用0组件/组件_小标题"
                title="视察奖励"
                self="stretch"
                on={[['围城=是', { title: '每击退一支' }]]}
            />
            <list name="list_reward" item="ui://公用0组件/组件_公用_物品_小" dir="row" gap={12} w={556} h={92} />
            <use
                of="ui://公用0组件/按钮_公用_黄"
                name="btn_ok"
                title="派遣英雄"
                w={220}
                on={[
                    ['状态=清除', { title: '清除丧尸' }],
                    ['状态=领取', { title: '领取' }],
                ]}
            />
        </column>
    </com>
);
