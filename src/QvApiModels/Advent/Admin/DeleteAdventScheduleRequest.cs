namespace QvApiModels.Advent.Admin;

/// <summary>Sent to the advent service by an administration tool.</summary>
public sealed class DeleteAdventScheduleRequest
{
    public int Id { get; set; }
}
