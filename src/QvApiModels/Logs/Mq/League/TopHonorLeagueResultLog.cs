namespace QvApiModels.Logs.Mq.League;

/// <summary>A message of the league service for the log queue.</summary>
public sealed class TopHonorLeagueResultLog : BaseLeagueLog
{
    public override int TypeCode => LogType.TOP_HONOR_LEAGUE_RESULT;

    public long OpponentUserId { get; set; }
}
