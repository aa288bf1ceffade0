using QvApiModels.Guild.War;

namespace QvApiModels.Hero.Private;

/// <summary>The hero service's answer to another service.</summary>
public sealed class GuildWarMemberResponse
{
    public long UserId { get; set; }
    public List<int>? Fates { get; set; }
    public List<WarMemberStateUnit>? Units { get; set; }
}
