// Words that lead to a text.
export default (
    <button h={48} justify="center">
        <text name="title" size={24} color="cyan" outline>
            《用户协议》
        </text>
    </button>
);
