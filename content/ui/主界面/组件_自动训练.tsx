/** A setting in steps. */
const Steps = ({ name, children }: { name: 'filled' | 'kept'; children: string }) => (
    <row h={88} gap={10} align="center">
        <text size={24} grow={1}>
            {children}
        </text>
        <use of="ui://公用0组件/按钮_减" name={`btn_sub_${name}`} w={88} h={88} />
        <text name={`text_${name}`} size={28} color="gold" align="center" w={130}>
            100%
        </text>
        <use of="ui://公用0组件/按钮_加" name={`btn_add_${name}`} w={88} h={88} />
    </row>
);

// Barracks that train by themselves: whom, up to how many, and with what food.
export default (
    <com w={660} bg="dialog" pages={{ 开启: ['否', '是'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="自动训练" self="stretch" />
        <column pad={[22, 28, 28, 28]} gap={14}>
            <row
                bg="inset"
                on={[['开启=是', { bg: 'inset-lit' }]]}
                h={104}
                pad={[0, 24, 0, 24]}
                gap={16}
                align="center"
            >
                <column grow={1} gap={4}>
                    <text size={28} color="gold" when="开启=是">
                        兵营正在自动训练
                    </text>
                    <text size={28} when="开启=否">
                        自动训练已关闭
                    </text>
                    <text size={24} color="dim">
                        一批练完，有空位和粮食就接着练
                    </text>
                </column>
                <use of="ui://公用0组件/按钮_开关" name="btn_switch" />
            </row>
            <list name="list" item="ui://主界面/组件_自动训练_行" gap={10} h={438} self="stretch" />
            <column>
                <Steps name="filled">兵营练到</Steps>
                <Steps name="kept">粮食保留</Steps>
            </column>
            <row gap={10} align="center" justify="center" h={40}>
                <image src="ui://公用0/图标_粮食" w={36} h={36} />
                <text name="text_food" size={24} rich>
                    {'粮食 {own}，每名士兵消耗 {each}'}
                </text>
            </row>
        </column>
    </com>
);
