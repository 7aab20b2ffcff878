// A hero in full, with name, level, job and stars. He is drawn as large as there is room.
export default (
    <com
        w={702}
        h={800}
        pages={{ c_type: ['0', '1', '2', '3'], c_quality: ['0', '1', '2', '3', '4', '5', '6'] }}
        opaque={false}
    >
        <image src="ui://公用皮肤/glow" left={51} right={51} top={60} bottom={80} alpha={0.5} />
        <use of="ui://公用0组件/组件_英雄立绘" name="组件_英雄展示" left={51} right={51} top={0} bottom={20} />
        <image src="ui://公用皮肤/title-dark" left={0} right={0} bottom={14} h={108} alpha={0.8} />
        <box
            left={0}
            bottom={20}
            w={6}
            h={96}
            bg="fill-gold"
            on={[
                ['c_quality=0|1', { bg: 'fill-green' }],
                ['c_quality=2|3', { bg: 'fill-blue' }],
                ['c_quality=5', { bg: 'fill-red' }],
            ]}
        />
        <text name="text_level" size={24} color="gold" outline left={20} bottom={78} />
        <text name="text_name" size={32} rich outline left={108} bottom={70} />
        <use of="ui://公用0组件/按钮_克制" name="按钮_克制" left={238} bottom={68} />
        <row
            name="occupationinfo_group"
            left={238}
            bottom={68}
            w={136}
            h={48}
            pad={[0, 10, 4, 8]}
            gap={6}
            align="center"
        >
            <image
                src="ui://图标_职业/参谋"
                w={34}
                h={34}
                on={[
                    ['c_type=2', { src: 'ui://图标_职业/军事' }],
                    ['c_type=3', { src: 'ui://图标_职业/全能' }],
                ]}
            />
            <text name="occupation_tex" size={24}>
                参谋
            </text>
        </row>
        <use of="ui://公用0组件/组件_星级" name="star" left={18} bottom={24} />
    </com>
);
