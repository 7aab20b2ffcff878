/** A marked city. */
export default (
    <com
        w={612}
        h={104}
        bg="inset"
        dir="row"
        pad={[0, 20, 0, 20]}
        gap={18}
        align="center"
        pages={{ 类型: ['进攻', '防守'] }}
    >
        <image
            src="icon:crossed-swords"
            tint="red"
            w={52}
            h={52}
            on={[['类型=防守', { src: 'icon:shield', tint: 'blue' }]]}
        />
        <column grow={1} gap={6}>
            <text name="text_name" size={24} self="stretch">
                青禾城
            </text>
            <text name="text_notice" size={24} color="amber" self="stretch">
                集合进攻
            </text>
        </column>
        <column gap={6} w={150}>
            <text name="text_officer" size={24} color="dim" align="right" self="stretch">
                总统
            </text>
            <text name="text_time" size={24} align="right" self="stretch">
                01:59:59
            </text>
        </column>
    </com>
);
