/*
 * Carries three nullable objects beside a plain count, so a reader checks each for null first.
 */
namespace QvApiModels.Guild.Raid;

/// <summary>The answer to POST /guild/raid/battle/prepare.</summary>
public sealed class RaidPrepareResponse
{
    public GuildRaidBoss? GuildRaidBoss { get; set; }
    public Deck? Deck { get; set; }
    public Ap? Ap { get; set; }
    public long ChallengeCount { get; set; }
}
