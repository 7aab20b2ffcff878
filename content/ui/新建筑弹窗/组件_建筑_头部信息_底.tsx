/** The plate under a building's name; its light tells the quality. */
export default (
    <com w={0} h={0} pages={{ 品质: ['黑', '紫', '橙', '红'] }}>
        <image src="ui://公用皮肤/pill" at={[-92, -18]} w={184} h={36} />
        <image
            src="ui://公用皮肤/divider"
            tint="dim"
            at={[-80, 13]}
            w={160}
            h={3}
            on={[
                ['品质=紫', { tint: '紫' }],
                ['品质=橙', { tint: '橙' }],
                ['品质=红', { tint: '红' }],
            ]}
        />
    </com>
);
