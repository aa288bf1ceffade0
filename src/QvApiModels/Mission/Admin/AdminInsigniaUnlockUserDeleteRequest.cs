namespace QvApiModels.Mission.Admin;

/// <summary>Sent to the mission service by an administration tool.</summary>
public sealed class AdminInsigniaUnlockUserDeleteRequest
{
    public long UserId { get; set; }
    public string? ObjectType { get; set; }
    public int ObjectId { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}
