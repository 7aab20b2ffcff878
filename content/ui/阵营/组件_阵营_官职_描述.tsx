// What a post allows.
export default (
    <com w={604} h={120} bg="inset" pad={[14, 20, 14, 20]} align="center" justify="center">
        <text name="text_desc" size={24} color="amber" align="center" wrap self="stretch">
            发布阵营指令、任免官员、任免执政官
        </text>
    </com>
);
