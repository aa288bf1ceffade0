/*
 * Has the same three members as GuildWarMemberResponse, with the same types, so one can be filled
 * from the other directly.
 */
using QvApiModels.Guild.War;

namespace QvApiModels.Hero.Private;

/// <summary>Travels in <see cref="GuildWarRanksRequest"/>.</summary>
public sealed class GuildWarRankRequest
{
    public long UserId { get; set; }
    public List<int>? Fates { get; set; }
    public List<WarMemberStateUnit>? Units { get; set; }
}
