// The ground of an amount in the resource bar.
export default (
    <button w={150} h={38} bg="pill" dir="row" pad={[0, 8, 0, 4]} align="center">
        <loader name="icon" w={32} h={32} />
    </button>
);
