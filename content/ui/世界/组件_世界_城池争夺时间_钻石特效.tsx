/** The light behind the diamond of a city that yields some. */
export default (
    <com w={0} h={0}>
        <image src="ui://世界/光晕" tint="cyan" at={[-44, -68]} w={88} h={88} />
    </com>
);
