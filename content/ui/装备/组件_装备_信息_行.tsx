const STARS = [1, 2, 3, 4, 5];

// What a star of a piece adds; in full where it has been reached.
export default (
    <com
        w={596}
        h={52}
        bg="inset"
        dir="row"
        pad={[0, 16, 0, 12]}
        gap={12}
        align="center"
        pages={{ c_quality: STARS.flatMap((star) => [`${star}_0`, `${star}_1`]) }}
    >
        <use of="ui://装备/按钮_激活" name="icon_activation" touchable={false} />
        <text
            name="text_star"
            size={24}
            color="dim"
            w={44}
            on={STARS.map((star) => [`c_quality=${star}_0|${star}_1`, { text: `${star}星` }])}
        >
            1星
        </text>
        <text name="text_attr" size={24} rich grow={1}>
            前军攻击+2%
        </text>
    </com>
);
