/** A city's name on the large map, below its sign. */
export default (
    <com w={120} h={100}>
        <text name="text_name" size={24} outline align="center" at={[0, 90]} w={120}>
            青禾城
        </text>
    </com>
);
