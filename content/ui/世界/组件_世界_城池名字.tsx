/** The plate under a city's name, in the colour of the force that holds it. Code makes it as wide as the name. */
export default (
    <com w={0} h={0} pages={{ 势力: ['4', '1', '2', '3'] }}>
        <image
            name="bg"
            src="ui://公用皮肤/pill-light"
            tint={0x5c5750}
            at={[-70, -17]}
            w={140}
            h={34}
            on={[
                ['势力=1', { tint: 0x3f9a22 }],
                ['势力=2', { tint: 0x2c74d6 }],
                ['势力=3', { tint: 0xd23a2e }],
            ]}
        />
        <text name="text_name" size={24} at={[-60, -13]} w={120} h={26} />
    </com>
);
