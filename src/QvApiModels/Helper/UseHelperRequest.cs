namespace QvApiModels.Helper;

/// <summary>Tells the helper service that a helper is taken along. No endpoint takes it.</summary>
public sealed class UseHelperRequest
{
    public int HelperId { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}
