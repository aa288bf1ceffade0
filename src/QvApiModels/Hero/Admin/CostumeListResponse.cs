namespace QvApiModels.Hero.Admin;

/// <summary>The hero service's answer to an administration tool.</summary>
public sealed class CostumeListResponse
{
    public List<Costume>? Costumes { get; set; }
}
