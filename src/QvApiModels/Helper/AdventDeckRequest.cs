namespace QvApiModels.Helper;

public sealed class AdventDeckRequest
{
    public long UserId { get; set; }
    public List<long>? HeroSlotIds { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}
