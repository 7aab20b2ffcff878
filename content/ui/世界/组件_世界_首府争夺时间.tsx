/** The ground under the hour of the next war for the capital. */
export default (
    <com w={0} h={0}>
        <image src="ui://公用皮肤/pill" at={[-130, 19]} w={260} h={34} />
    </com>
);
