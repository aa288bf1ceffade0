namespace QvApiModels.Helper;

public sealed class UseHelperRequest
{
    public int HelperId { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}
