/** A city that was found. */
export default (
    <com w={612} h={88} bg="inset" dir="row" pad={[0, 18, 0, 14]} gap={14} align="center">
        <loader name="icon" w={60} h={60} fit="inside" />
        <column grow={1} gap={2}>
            <text name="text_name" size={24}>
                青禾城
            </text>
            <text name="text_type" size={24} color="dim">
                主城
            </text>
        </column>
        <text name="text_force" size={24} color="amber">
            青禾同盟
        </text>
    </com>
);
