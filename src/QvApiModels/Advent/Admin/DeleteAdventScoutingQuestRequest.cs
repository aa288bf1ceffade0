namespace QvApiModels.Advent.Admin;

/// <summary>Sent to the advent service by an administration tool.</summary>
public sealed class DeleteAdventScoutingQuestRequest
{
    public long UserId { get; set; }
    public string? HashKey { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}
