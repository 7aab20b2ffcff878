// One of the three best, whom everybody can worship.
export default (
    <com
        w={224}
        h={460}
        bg="rank-1"
        pages={{ 名次: ['0', '1', '2'], 膜拜: ['未完成', '完成'] }}
        on={[
            ['名次=1', { bg: 'rank-2' }],
            ['名次=2', { bg: 'rank-3' }],
        ]}
    >
        <image src="ui://公用皮肤/glow" at={[-8, 28]} w={240} h={240} alpha={0.6} />
        <use of="ui://王者争霸/组件_争霸_立绘" name="hero" at={[5, 44]} />
        <image src="ui://公用皮肤/fade-bottom" at={[5, 210]} w={214} h={70} />
        <row at={[0, 10]} w={224} gap={8} justify="center" align="center">
            <image
                src="icon:laurel-crown"
                w={36}
                h={36}
                tint="gold"
                on={[
                    ['名次=1', { tint: 'white' }],
                    ['名次=2', { tint: 'amber' }],
                ]}
            />
            <text
                size={28}
                outline
                on={[
                    ['名次=1', { text: '亚军' }],
                    ['名次=2', { text: '季军' }],
                ]}
            >
                冠军
            </text>
        </row>
        <row at={[8, 286]} w={208} gap={4} align="center" justify="center">
            <loader name="icon_force" w={32} h={32} />
            <text name="文本_玩家名字" size={24} outline>
                守塔的老周
            </text>
        </row>
        <text name="infactPower_imgfont" font="ui://fontNum/金" size={28} align="center" at={[8, 324]} w={208}>
            281377
        </text>
        <use of="ui://公用0组件/按钮_公用_黄" name="按钮_膜拜" title="膜拜" at={[28, 374]} when="膜拜=未完成" />
        <text size={24} color="green" align="center" at={[8, 394]} w={208} when="膜拜=完成">
            今日已膜拜
        </text>
    </com>
);
