namespace QvApiModels.ChallengeTower.Admin;

/// <summary>Sent to the challenge tower service by an administration tool.</summary>
public sealed class DeleteDeckRequest
{
    public long UserId { get; set; }
}
