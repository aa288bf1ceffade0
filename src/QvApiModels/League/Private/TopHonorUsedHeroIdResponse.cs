namespace QvApiModels.League.Private;

/// <summary>The league service's answer to another service.</summary>
public sealed class TopHonorUsedHeroIdResponse
{
    public long Season { get; set; }
    public List<long>? DefenceDeckHeroIds { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}
