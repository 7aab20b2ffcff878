// In place of a list that has nothing to show, in the middle of it.
export default (
    <com w={400} h={190} gap={14} align="center" justify="center" opaque={false}>
        <image src="icon:cardboard-box" w={120} h={120} alpha={0.35} />
        <text name="title" size={24} color="dim" align="center" self="stretch">
            这里什么都没有
        </text>
    </com>
);
