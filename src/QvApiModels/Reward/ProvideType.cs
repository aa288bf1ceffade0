namespace QvApiModels.Reward;

public enum ProvideType
{
    Undefined = 0,
    None = 1,
    Multiply = 2,
}
