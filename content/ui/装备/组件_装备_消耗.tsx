const PLACES = [1, 2, 3, 4];

// What an operation costs, in the middle of its line: up to four goods as "have/need".
export default (
    <com w={658} h={120} opaque={false} pages={{ 数量: PLACES.map(String) }}>
        <row justify="center" gap={26}>
            {PLACES.map((place) => (
                <use
                    of="ui://公用0组件/组件_公用_物品"
                    name={`cost${place}`}
                    when={`数量=${PLACES.slice(place - 1).join('|')}`}
                />
            ))}
        </row>
    </com>
);
