namespace QvApiModels.Reward;

/// <summary>Whether a reward may be multiplied.</summary>
public enum ProvideType
{
    Undefined = 0,
    None = 1,
    Multiply = 2,
}
