// A new player takes a name and a side, and sees who is on it.
export default (
    <com
        w={750}
        h={1334}
        opaque
        align="center"
        pages={{ 形状: ['竖', '横'], 阵营: ['1', '2', '3'], 推荐: ['否', '是'] }}
        on={[['形状=横', { w: 1500, dir: 'row', align: 'stretch' }]]}
        motions={{ t0: [{ of: '人物', at: 0, ms: 320, alpha: [0, 1], x: [40, 0], ease: 'cubicOut' }] }}
    >
        <loader name="bg" fit="cover" left={0} right={0} top={0} bottom={0} />
        <box bg="shade" left={0} right={0} top={0} bottom={0} />
        <column w={750} align="center">
            <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" w={750} alpha={0} push />
            <row self="stretch" pad={[18, 24, 0, 16]} gap={12} align="center">
                <use of="ui://公用0组件/按钮_返回" name="btn_close" />
                <text size={36} outline>
                    谁的旗，谁的城
                </text>
            </row>
            <box w={684} h={464}>
                <row at={[0, 24]} gap={18}>
                    {['1', '2', '3'].map((force) => (
                        <use
                            of="ui://创建角色/按钮_阵营旗"
                            name={`按钮_阵营_${force}`}
                            icon={`ui://创建角色/旗_${force}`}
                            on={[[`阵营=${force}`, { pages: { 选中: '是' } }]]}
                        />
                    ))}
                </row>
            </box>
        </column>
        <column w={750} grow={1} align="center">
            <box self="stretch" grow={1} touchable={false}>
                <image src="ui://公用皮肤/glow" w={760} h={760} left={-5} bottom={-150} alpha={0.3} />
                <loader
                    name="人物"
                    w={540}
                    h={540}
                    left={105}
                    bottom={-20}
                    on={[['形状=横', { w: 330, h: 330, left: 210 }]]}
                />
            </box>
            <column w={690} h={186} gap={10} align="center">
                <text
                    name="文本_阵营名"
                    size={44}
                    color="green"
                    on={[
                        ['阵营=2', { color: 'blue' }],
                        ['阵营=3', { color: 'red' }],
                    ]}
                    outline
                >
                    青禾同盟
                </text>
                <text name="text_desc" size={24} w={620} wrap align="center" color="text" outline>
                    先种地，再打仗。打赢了，地也就多了。
                </text>
                <row gap={6} align="center" when="推荐=是">
                    <text size={24} color="amber" outline>
                        这里缺人手，加入即送
                    </text>
                    <image src="ui://公用0/图标_钻石" w={30} h={30} />
                    <text name="text_reward" size={24} color="gold" outline>
                        200
                    </text>
                </row>
            </column>
            <row gap={12} align="center">
                <box bg="field" w={430} h={80} pad={[0, 20, 0, 20]} justify="center">
                    <input name="文本_名字" size={32} h={60} prompt="给自己起个名字" self="stretch" />
                </box>
                <use of="ui://创建角色/按钮_骰子" name="按钮_随机" />
            </row>
            <box h={24} />
            <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_创建" title="进城" w={420} />
            <box h={90} on={[['形状=横', { h: 24 }]]} />
        </column>
    </com>
);
