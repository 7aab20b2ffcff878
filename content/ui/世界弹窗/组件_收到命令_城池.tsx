/** The name of a city in the colour of whoever holds it. */
export default (
    <com w={440} h={36} pages={{ 阵营: ['0', '1', '2', '3'] }}>
        <text
            name="city_name"
            size={28}
            color="green"
            at={[0, 0]}
            w={440}
            on={[
                ['阵营=1', { color: 'blue' }],
                ['阵营=2', { color: 'red' }],
                ['阵营=3', { color: 'white' }],
            ]}
        >
            青禾城
        </text>
    </com>
);
