// Something that a building's income owes to, or does for others.
export default (
    <com w={604} h={52} bg="inset" dir="row" pad={[0, 18, 0, 18]} gap={10} align="center">
        <text name="text_name" size={24} grow={1}>
            小木屋收入
        </text>
        <text name="text_num" size={24} color="green">
            +50%
        </text>
    </com>
);
