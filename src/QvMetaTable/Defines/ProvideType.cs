namespace QvMetaTable.Defines;

/// <summary>Whether a reward can be multiplied.</summary>
public enum ProvideType
{
    Undefined = 0,
    None = 1,
    Multiply = 2,
}
