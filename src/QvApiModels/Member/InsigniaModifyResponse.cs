namespace QvApiModels.Member;

/// <summary>The answer to POST /insignia/.</summary>
public sealed class InsigniaModifyResponse
{
    public Insignia? Insignia { get; set; }
}
