/** The hour that has to pass until the next diamonds. */
export default (
    <bar w={76} h={10} bg="track">
        <image name="bar" src="ui://公用皮肤/fill-gold" left={1} right={1} top={1} bottom={1} />
    </bar>
);
