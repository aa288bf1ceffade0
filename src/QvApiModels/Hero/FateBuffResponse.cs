namespace QvApiModels.Hero;

/// <summary>The fate levels whose buffs one user enjoys.</summary>
public sealed class FateBuffResponse
{
    public long UserId { get; set; }
    public List<int>? FateLvDataIds { get; set; }
}
