/** Where the buttons of the cities stand to which secret paths lead, around the one they start from. */
const POINTS: [number, number][] = [
    [0, -150],
    [-170, -80],
    [170, -80],
    [-170, 70],
    [170, 70],
];

export default (
    <com w={0} h={0} pages={{ 数量: ['0', '1', '2', '3', '4', '5'] }}>
        <box name="point_0" at={[0, 0]} w={0} h={0} />
        {POINTS.map((at, i) => (
            <box name={`point_${i + 1}`} at={at} w={0} h={0} />
        ))}
        <text name="文本_开启时间" size={24} color="amber" outline at={[-200, 130]} w={400} align="center">
            1月8日 0点开启密道
        </text>
    </com>
);
