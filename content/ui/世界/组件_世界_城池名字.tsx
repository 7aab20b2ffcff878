/** The plate under a city's name, in the colour of the force that holds it. Code makes it as wide as the name. */
export default (
    <com w={0} h={0} pages={{ 势力: ['4', '1', '2', '3'] }}>
        <image name="bg" src="ui://公用皮肤/pill" at={[-70, -17]} w={140} h={34} />
        <image
            name="line"
            src="ui://公用皮肤/divider"
            tint={0x8a7a66}
            at={[-60, 12]}
            w={120}
            h={4}
            on={[
                ['势力=1', { tint: 0x6fc046 }],
                ['势力=2', { tint: 0x4f9be8 }],
                ['势力=3', { tint: 0xe85c50 }],
            ]}
        />
        <text name="text_name" size={20} at={[-60, -13]} w={120} h={26} />
    </com>
);
