/** The time that the work in a building still takes. */
export default (
    <com
        w={136}
        h={34}
        bg="pill"
        opaque={false}
        dir="row"
        gap={6}
        align="center"
        justify="center"
        pages={{ 类型: ['研究', '锻造', '突破'] }}
    >
        <image
            src="icon:microscope"
            w={22}
            h={22}
            tint="cyan"
            on={[
                ['类型=锻造', { src: 'icon:anvil-impact', tint: 'amber' }],
                ['类型=突破', { src: 'icon:upgrade', tint: 'red' }],
            ]}
        />
        <text name="text_endTime" size={24} w={90} align="center">
            00:00:00
        </text>
    </com>
);
