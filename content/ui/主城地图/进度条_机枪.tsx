export default (
    <bar w={158} h={16} bg="track">
        <image name="bar" src="ui://公用皮肤/fill-gold" left={2} right={2} top={2} bottom={2} />
    </bar>
);
