const [W, H] = [168, 236];

// A hero as a card: lists of heroes show four in a line.
export default (
    <com w={W} h={H} pages={{ c_type: ['0', '1', '2', '3'], 称号: ['无', '有'], 限定: ['否', '是'] }}>
        <loader name="icon_quality" src="ui://公用皮肤/card-white" fit="stretch" at={[0, 0]} w={W} h={H} />
        <loader name="icon" at={[4, 6]} w={160} h={192} />
        <image src="ui://公用皮肤/fade-bottom" at={[4, 140]} w={160} h={58} />
        <use of="ui://公用节点/节点" name="节点_品质特效" at={[0, 0]} />
        <text name="text_level" size={24} outline at={[16, 6]} />
        <image
            src="ui://图标_职业/参谋"
            w={34}
            h={34}
            right={6}
            top={6}
            when="c_type=1|2|3"
            on={[
                ['c_type=2', { src: 'ui://图标_职业/军事' }],
                ['c_type=3', { src: 'ui://图标_职业/全能' }],
            ]}
        />
        <box bg="tag-red" at={[2, 36]} w={74} h={32} when="限定=是">
            <text size={24} at={[8, 1]}>
                限定
            </text>
        </box>
        <use of="ui://公用0组件/组件_英雄称号" name="组件_英雄称号" at={[6, 122]} w={156} h={44} when="称号=有" />
        <use of="ui://公用0组件/组件_星级_小" name="star" at={[39, 172]} />
        <box bg="paper" left={8} right={8} bottom={6} h={34}>
            <text name="text_name" size={24} align="center" left={6} right={6} top={2} />
        </box>
    </com>
);
