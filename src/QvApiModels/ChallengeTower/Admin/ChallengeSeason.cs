namespace QvApiModels.ChallengeTower.Admin;

/// <summary>Data of the challenge tower service as an administration tool sees it.</summary>
public sealed class ChallengeSeason
{
    public long SeasonStartDate;
    public long SeasonEndDate;
    public long SeasonResetDays;
}
