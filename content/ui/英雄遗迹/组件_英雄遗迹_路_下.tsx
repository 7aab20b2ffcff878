// Steps from the second stage of a row down to the next row.
export default (
    <com w={322} h={60} pages={{ 变灰: ['否', '是'] }} opaque={false}>
        {[0, 1, 2, 3, 4, 5, 6, 7].map((step) => (
            <image
                src="icon:plain-circle"
                at={[300 - 40 * step, 2 + 6 * step]}
                w={14}
                h={14}
                tint="amber"
                on={[['变灰=是', { tint: 'dim', alpha: 0.4 }]]}
            />
        ))}
    </com>
);
