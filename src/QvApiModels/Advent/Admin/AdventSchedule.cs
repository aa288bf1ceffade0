namespace QvApiModels.Advent.Admin;

/// <summary>Travels in <see cref="AdventScheduleResponse"/>.</summary>
public sealed class AdventSchedule
{
    public string? HashKey { get; set; }
    public string? RangeKey { get; set; }
    public long Season { get; set; }
    public long PrepareStartAt { get; set; }
    public long SeasonStartAt { get; set; }
    public long RewardStartAt { get; set; }
    public long RewardEndAt { get; set; }
    public bool Finish { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}
