namespace QvApiModels.Guild;

public sealed class ListGuildUserJoining : ListGuildUser
{
    public long JoinId { get; set; }
}
