/*
 * Returns the new guild and the player's membership together, with the items consumed and acquired
 * by creating it.
 */
using QvApiModels.Common;

namespace QvApiModels.Guild;

/// <summary>The answer to POST /guild/create.</summary>
public sealed class CreateGuildResponse
{
    public Guild? Guild { get; set; }
    public GuildAndUser? GuildAndUser { get; set; }
    public List<RewardItem>? Consumes { get; set; }
    public List<RewardItem>? Acquires { get; set; }
}
