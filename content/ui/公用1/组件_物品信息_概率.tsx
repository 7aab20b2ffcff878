// What can lie in a box, and how likely.
export default (
    <com w={564} h={60} bg="inset" dir="row" pad={[0, 20, 0, 20]} align="center" gap={12}>
        <text name="text_name" size={24} grow={1}>
            罐头 ×1–3
        </text>
        <text name="text_chance" size={24} color="gold">
            20%
        </text>
    </com>
);
