interface FactOptions {
    label: string;
    name: string;
    children: string;
}

const Fact = ({ label, name, children }: FactOptions) => (
    <row bg="inset" h={56} w={296} pad={[0, 16, 0, 16]} gap={10} align="center">
        <text size={24} color="dim">
            {label}
        </text>
        <text name={name} size={24} grow={1} align="right">
            {children}
        </text>
    </row>
);

const Way = ({ name, title }: { name: string; title: string }) => (
    <use of="ui://公用0组件/按钮_公用_蓝" name={name} title={title} w={190} h={88} />
);

// The player's own page, and from there to everything that he can set.
export default (
    <com w={660} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="角色信息" self="stretch" />
        <column pad={[0, 0, 30, 0]} gap={20} align="center">
            <row gap={22} align="center" pad={[22, 28, 22, 28]} self="stretch">
                <loader src="file:英雄_背景" fit="cover" left={4} right={4} top={0} bottom={0} alpha={0.75} />
                <box w={104} h={104}>
                    <use of="ui://公用0组件/组件_玩家头像" name="com_playerhead" at={[0, 0]} />
                    <text size={24} outline align="center" left={0} right={0} bottom={4} touchable={false}>
                        更换
                    </text>
                </box>
                <column gap={12} grow={1}>
                    <row gap={12} align="center">
                        <text name="text_name" size={32} color="gold" outline maxW={300}>
                            守夜人
                        </text>
                        <use of="ui://公用0组件/按钮_公用_灰_小" name="btn_editname" title="改名" />
                    </row>
                    <row gap={12} align="center">
                        <loader name="icon_faction" w={36} h={36} />
                        <text name="text_faction" size={24} outline>
                            灯塔议会
                        </text>
                    </row>
                    <row gap={12} align="center">
                        <text size={24} outline>
                            编号
                        </text>
                        <text name="text_id" size={24} outline>
                            1001
                        </text>
                        <use of="ui://公用0组件/按钮_公用_灰_小" name="按钮_复制" title="复制" />
                    </row>
                </column>
            </row>
            <row wrap gap={12} w={604}>
                <Fact label="战力" name="text_fightpower">
                    12.5K
                </Fact>
                <Fact label="市政厅" name="text_level">
                    12
                </Fact>
                <Fact label="军衔" name="text_militaryrank">
                    少尉
                </Fact>
                <Fact label="官职" name="text_position">
                    无
                </Fact>
                <Fact label="战区" name="text_zhanqu">
                    长夜一区
                </Fact>
            </row>
            <row wrap gap={16} justify="center" w={604}>
                <Way name="btn_setting" title="设置" />
                <Way name="btn_duihuanma" title="礼品码" />
                <Way name="btn_kefu" title="客服" />
                <Way name="btn_term" title="条款" />
                <Way name="btn_switchAccount" title="切换账号" />
                <Way name="btn_closeGame" title="退出游戏" />
            </row>
        </column>
    </com>
);
