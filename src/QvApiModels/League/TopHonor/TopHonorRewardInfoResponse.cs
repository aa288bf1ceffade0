/*
 * Reports on four rewards, for league, tournament, guild and vote, each as a standing with its own
 * Rewarded and RewardAble flags. The league standing is a rank beside LeagueTotalParticipation;
 * the other three are a TournamentLevel, which reads as Undefined when unassigned.
 */
namespace QvApiModels.League.TopHonor;

/// <summary>The answer to GET /league/top-honor/reward/info.</summary>
public sealed class TopHonorRewardInfoResponse
{
    public int RewardGroupId { get; set; }
    public long LeagueRank { get; set; }
    public long LeagueTotalParticipation { get; set; }
    public bool LeagueRewarded { get; set; }
    public bool LeagueRewardAble { get; set; }
    public TournamentLevel TournamentLevel { get; set; }
    public bool TournamentRewarded { get; set; }
    public bool TournamentRewardAble { get; set; }
    public TournamentLevel GuildUserLevel { get; set; }
    public bool TournamentGuildRewarded { get; set; }
    public bool TournamentGuildRewardAble { get; set; }
    public TournamentLevel VoteUserLevel { get; set; }
    public bool TournamentVoteRewarded { get; set; }
    public bool TournamentVoteRewardAble { get; set; }
}
