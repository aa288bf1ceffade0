namespace QvApiModels.Helper;

/// <summary>Asks, between services, about the heroes of an advent team.</summary>
public sealed class AdventDeckRequest
{
    public long UserId { get; set; }
    public List<long>? HeroSlotIds { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}
