/** The shadow under a building's name; its light tells the quality. */
export default (
    <com w={0} h={0} pages={{ 品质: ['黑', '紫', '橙', '红'] }}>
        <box bg="fade" at={[-100, -17]} w={200} h={34} />
        <image
            src="ui://公用皮肤/divider"
            tint="dim"
            at={[-50, 13]}
            w={100}
            h={3}
            on={[
                ['品质=紫', { tint: '紫' }],
                ['品质=橙', { tint: '橙' }],
                ['品质=红', { tint: '红' }],
            ]}
        />
    </com>
);
