namespace QvApiModels.Common;

/// <summary>The heroes and fates that one service asks another to confirm.</summary>
public sealed class ApiValidate
{
    public List<ApiValidateHero>? Heroes { get; set; }
    public List<int>? Fates { get; set; }

    public override string ToString() => TextForm.WithBlanks(this);
}
