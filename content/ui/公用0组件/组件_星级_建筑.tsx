const STARS = [1, 2, 3, 4, 5];

// The stars of a building.
export default (
    <com w={150} h={30} pages={{ 星级: ['0', '1', '2', '3', '4', '5'] }}>
        {STARS.map((star) => (
            <image
                src="ui://公用0组件/星_空"
                at={[(star - 1) * 30, 0]}
                w={30}
                h={30}
                on={[[`星级=${STARS.slice(star - 1).join('|')}`, { src: 'ui://公用0组件/星_金' }]]}
            />
        ))}
    </com>
);
