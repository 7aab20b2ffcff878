// Plays a fight of the finals.
export default (
    <button w={88} h={88}>
        <box bg="btn-round" at={[14, 14]} w={60} h={60} />
        <image src="icon:play-button" w={32} h={32} at={[29, 27]} />
    </button>
);
