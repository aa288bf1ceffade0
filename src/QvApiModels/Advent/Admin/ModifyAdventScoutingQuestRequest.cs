namespace QvApiModels.Advent.Admin;

/// <summary>Sent to the advent service by an administration tool.</summary>
public sealed class ModifyAdventScoutingQuestRequest
{
    public long UserId { get; set; }
    public string? HashKey { get; set; }
    public long ClearAt { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}
