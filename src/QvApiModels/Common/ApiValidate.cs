namespace QvApiModels.Common;

public sealed class ApiValidate
{
    public List<ApiValidateHero>? Heroes { get; set; }
    public List<int>? Fates { get; set; }

    public override string ToString() => TextForm.WithBlanks(this);
}
