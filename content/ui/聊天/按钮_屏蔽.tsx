/**
 * Button with a muted speaker, as tall as the emoji button.
 */
export default (
    <button w={64} h={88} justify="center" align="center">
        <image src="icon:speaker-off" w={40} h={40} tint="dim" />
    </button>
);
