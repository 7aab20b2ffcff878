/** The cycle of earning that is under way. */
export default (
    <bar w={70} h={8} bg="track">
        <image name="bar" src="ui://公用皮肤/fill-gold" left={1} right={1} top={1} bottom={1} />
    </bar>
);
