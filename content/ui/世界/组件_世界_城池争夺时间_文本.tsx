/** The hours in which a city can be fought for. */
export default (
    <com w={0} h={0}>
        <text name="文本_时间" size={24} color="amber" rich at={[-78, 22]} w={156} align="center">
            {'争夺 {start}-{end}'}
        </text>
    </com>
);
