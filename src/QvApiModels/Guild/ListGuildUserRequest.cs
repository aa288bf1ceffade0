namespace QvApiModels.Guild;

public sealed class ListGuildUserRequest
{
    public long? GuildId { get; set; }
}
