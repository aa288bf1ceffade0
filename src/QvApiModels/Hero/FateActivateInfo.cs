using QvApiModels.Hero.Enums;

namespace QvApiModels.Hero;

public sealed class FateActivateInfo
{
    public FateActivateType FateActivateType { get; set; }
    public int FateActivateValue { get; set; }
}
