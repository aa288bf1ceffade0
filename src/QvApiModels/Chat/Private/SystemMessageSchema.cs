namespace QvApiModels.Chat.Private;

public sealed class SystemMessageSchema
{
    public MessageType Type;
    public object?[]? Parameters;

    public enum MessageType
    {
        JoinChannel = 1,
        ExitChannel = 2,
        GUILD_ATTENDANCE_BLOCK_DESTROY = 3,
    }
}
