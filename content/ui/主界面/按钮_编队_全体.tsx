/** An order to all march teams at once. */
export default (
    <button w={108} h={64} bg="btn-gold" justify="center" align="center">
        <text name="title" size={24} outline align="center" self="stretch">
            一键补兵
        </text>
    </button>
);
