/** A hero who fights, above his army. */
export default (
    <com w={236} h={76} pages={{ 奖励: ['无', '有'], 称号: ['无', '有'] }}>
        <image src="ui://公用皮肤/shade" at={[34, 8]} w={202} h={66} />
        <use of="ui://公用0组件/组件_公用_英雄头像框_小" name="com_item_hero" at={[0, 0]} scale={0.82} />
        <text name="文本_名字" size={24} outline at={[82, 10]} w={112}>
            顾微
        </text>
        <text name="文本_等级" size={24} color="amber" outline align="right" right={8} top={12}>
            60
        </text>
        <use of="ui://战斗/进度条_兵力" name="组件_进度条" at={[82, 38]} w={146} />
        <text name="文本_疲劳" size={24} outline at={[82, 48]}>
            疲劳 0
        </text>
        <use of="ui://公用0组件/组件_阵营标志_微" name="组件_阵营_icon" at={[52, 50]} />
        <use of="ui://公用0组件/组件_公用_物品_小" name="com_item" at={[240, 12]} scale={0.55} when="奖励=有" />
        <use of="ui://公用0组件/组件_英雄称号" name="组件_英雄称号" at={[78, -30]} scale={0.7} when="称号=有" />
    </com>
);
