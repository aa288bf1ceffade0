namespace QvApiModels.ChallengeTower.Admin;

/// <summary>Data of the challenge tower service as an administration tool sees it.</summary>
public sealed class Conquer : ChallengeTower.Conquer
{
    public long CreatedAt { get; set; }
    public long UpdatedAt { get; set; }
    public long UserId { get; set; }
}
