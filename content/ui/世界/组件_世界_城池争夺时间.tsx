/** The ground under the hours in which a city can be fought for. */
export default (
    <com w={0} h={0}>
        <image src="ui://公用皮肤/pill" at={[-78, 19]} w={156} h={30} />
    </com>
);
