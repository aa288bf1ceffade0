namespace QvApiModels.Logs.Mq.League;

/// <summary>A message of the league service for the log queue.</summary>
public sealed class TopHonorLeaguePrepareLog : BaseLeagueLog
{
    public override int TypeCode => LogType.TOP_HONOR_LEAGUE_PREPARE;

    public string? TransactionId { get; set; }
    public long OpponentUserId { get; set; }
    public List<long>? HeroIds { get; set; }

    public override string ToString() => TextForm.WithCommas(this, nameof(TypeCode), nameof(TransactionId), nameof(OpponentUserId), nameof(HeroIds));
}
