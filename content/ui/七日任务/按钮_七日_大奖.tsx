// What the last box brings.
export default (
    <button w={230} h={170}>
        <row bg="pill" left={20} right={20} bottom={0} h={36} justify="center" align="center">
            <text size={24} color="gold" align="center" w={180}>
                夜视头盔
            </text>
        </row>
    </button>
);
