// Steps from one stage of a row to the other.
export default (
    <com w={54} h={16} pages={{ 变灰: ['否', '是'] }} opaque={false}>
        {[0, 1, 2].map((step) => (
            <image
                src="icon:plain-circle"
                at={[1 + 19 * step, 1]}
                w={14}
                h={14}
                tint="amber"
                on={[['变灰=是', { tint: 'dim', alpha: 0.4 }]]}
            />
        ))}
    </com>
);
