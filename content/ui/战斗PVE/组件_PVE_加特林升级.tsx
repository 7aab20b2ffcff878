// The gun: what it does, and what it takes to do more.
export default (
    <com
        w={660}
        bg="dialog"
        pages={{ 满级: ['否', '是'], 足够: ['否', '是'], 军衔提示: ['否', '是'], 条件: ['无', '有'] }}
    >
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="机枪升级" self="stretch" />
        <box h={330} bg="inset-dim" self="stretch">
            <image src="ui://公用皮肤/glow" at={[130, 20]} w={400} h={300} alpha={0.6} />
            <clip name="枪管" src="ui://战斗PVE/机枪_枪管" times={-1} at={[210, 4]} />
            <image src="ui://战斗PVE/机枪" at={[210, 4]} />
            <text name="文本_等级" size={36} color="gold" outline at={[28, 20]}>
                LV.1
            </text>
        </box>
        <column pad={[20, 34, 30, 34]} gap={24}>
            <row h={64} bg="title" pad={[0, 22, 0, 22]} gap={14} align="center">
                <text name="文本_伤害" size={24}>
                    加特林伤害 2
                </text>
                <image src="ui://公用0组件/符号_右" w={26} h={26} tint="green" when="满级=否" />
                <text name="文本_下级伤害" size={28} color="green" when="满级=否">
                    10
                </text>
                <text size={24} color="gold" when="满级=是">
                    已满级
                </text>
            </row>
            <column gap={10} when="条件=有">
                <text name="文本_条件" size={24} rich>
                    {'累计钞票收入 {cur}/{max}'}
                </text>
                <use of="ui://公用0组件/进度条_公用_黄" name="组件_进度条" title="" self="stretch" />
            </column>
            <text size={24} color="amber" self="center" when="军衔提示=是">
                提升军衔可解锁机枪等级上限
            </text>
            <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_升级" title="升级" self="center" when="满级=否" />
        </column>
    </com>
);
