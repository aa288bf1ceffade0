namespace QvApiModels.Member;

public sealed class ChatProfile
{
    public long UserId { get; set; }
    public string? Nickname { get; set; }
    public DefaultInsignia? Insignia { get; set; }
}
