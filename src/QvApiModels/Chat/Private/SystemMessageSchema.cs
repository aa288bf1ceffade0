namespace QvApiModels.Chat.Private;

/// <summary>The JSON inside a chat message that the server itself posted.</summary>
public sealed class SystemMessageSchema
{
    public MessageType Type;

    /// <summary>First the user it is about; third the detail: "BAN" or "MYSELF" for one who left, the count for a puzzle's jackpot.</summary>
    public object?[]? Parameters;

    /// <summary>What happened in the guild.</summary>
    public enum MessageType
    {
        JoinChannel = 1,
        ExitChannel = 2,
        GUILD_ATTENDANCE_BLOCK_DESTROY = 3,
    }
}
