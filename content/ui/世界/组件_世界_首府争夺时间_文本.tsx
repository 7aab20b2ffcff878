/** When the next war for the capital begins. */
export default (
    <com w={0} h={0}>
        <text name="文本_时间" size={24} color="amber" rich at={[-130, 22]} w={260} align="center">
            {'首府争夺 {time}'}
        </text>
    </com>
);
