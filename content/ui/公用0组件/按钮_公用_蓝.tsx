export default (
    <button w={150} h={72} bg="btn-blue" justify="center" align="center">
        <text name="title" size={28} outline>
            确定
        </text>
    </button>
);
