// A post that somebody holds.
export default (
    <com w={92} h={28} bg="title" justify="center" opaque={false}>
        <text name="title" size={18} color="amber" align="center" self="stretch">
            参谋长
        </text>
    </com>
);
