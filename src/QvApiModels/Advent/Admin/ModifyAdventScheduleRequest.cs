namespace QvApiModels.Advent.Admin;

/// <summary>Sent to the advent service by an administration tool.</summary>
public sealed class ModifyAdventScheduleRequest
{
    public long Id { get; set; }
    public long PrepareStartAt { get; set; }
    public long SeasonStartAt { get; set; }
    public long RewardStartAt { get; set; }
    public long RewardEndAt { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}
