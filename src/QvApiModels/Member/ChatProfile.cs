namespace QvApiModels.Member;

/// <summary>What the chat shows beside a message.</summary>
public sealed class ChatProfile
{
    public long UserId { get; set; }
    public string? Nickname { get; set; }
    public DefaultInsignia? Insignia { get; set; }
}
