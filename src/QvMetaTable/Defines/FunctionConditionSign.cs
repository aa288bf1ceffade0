namespace QvMetaTable.Defines;

/// <summary>How the condition of a skill function compares with its value.</summary>
public enum FunctionConditionSign
{
    None = 0,
    EqualOrGreater = 1,
    Greater = 2,
    Equal = 3,
    Less = 4,
    EqualOrLess = 5,
}
