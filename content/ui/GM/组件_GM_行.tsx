/**
 * Lays two wrapping texts side by side for both developer lists; 16 + 300 + 12 + 316 + 16 fills
 * the 660.
 */
export default (
    <com w={660} bg="inset" dir="row" pad={[14, 16, 14, 16]} gap={12} align="center">
        <text name="gm" size={24} w={300} wrap color="gold">
            add 7 10000
        </text>
        <text name="desc" size={24} w={316} wrap color="text">
            美元
        </text>
    </com>
);
