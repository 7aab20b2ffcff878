// The wall of portraits: the light runs over it until somebody steps out.
export default (
    <com
        w={750}
        h={1334}
        bg="page"
        pages={{ 手机: ['竖', '横'], 动画显示: ['否', '是'] }}
        on={[['手机=横', { w: 1500, dir: 'row' }]]}
    >
        <column w={750}>
            <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
            <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="长夜招募" self="stretch" />
            <column pad={[14, 15, 0, 15]}>
                <row gap={6} self="stretch" h={470}>
                    {[0, 1, 2].map((place) => (
                        <use of="ui://休眠仓抽卡/组件_永久抽卡_英雄" name={`star_${place}`} />
                    ))}
                </row>
            </column>
        </column>
        <column pad={[16, 15, 14, 15]} gap={16} align="center" grow={1}>
            <column gap={16} align="center" justify="center" self="stretch" grow={1}>
                <use of="ui://休眠仓抽卡/组件_头像墙" name="eff" />
                <text name="text_sure" size={24} color="amber" rich align="center" self="stretch">
                    十次之内必有橙色英雄或碎片
                </text>
            </column>
            <use of="ui://休眠仓抽卡/组件_永久抽卡_底部" name="组件_底部" when="动画显示=否" keep />
        </column>
        <image name="boom" src="ui://公用皮肤/glow" at={[125, 300]} w={500} h={500} alpha={0} />
    </com>
);
