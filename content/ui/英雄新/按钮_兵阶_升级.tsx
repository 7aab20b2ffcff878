// Raises soldiers, by as many grades as it says.
export default (
    <button w={316} h={88} bg="btn-gold" justify="center" align="center" pad={[0, 12, 8, 12]}>
        <text name="text_cost" size={28} outline align="center" self="stretch">
            升级1次
        </text>
    </button>
);
