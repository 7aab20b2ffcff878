/** A force's target on the small map. */
export default (
    <com w={60} h={64}>
        <box at={[4, 0]} w={52} h={52} bg="btn-round" align="center" justify="center">
            <loader name="icon" w={40} h={40} fit="inside" />
        </box>
        <image src="icon:plain-arrow" tint="amber" at={[22, 48]} w={16} h={16} />
    </com>
);
