/** One thing that a march team can do. */
export default (
    <button w={168} h={72} bg="btn-blue" justify="center" align="center">
        <text name="title" size={24} outline align="center" self="stretch">
            编辑队伍
        </text>
    </button>
);
