namespace QvMetaTable.Defines;

/// <summary>What a skill function looks at before it applies.</summary>
public enum FunctionConditionType
{
    None = 0,
    OwnerHPPctMaxHP = 1,
    OwnerManaPctMaxMana = 2,
    CharacterDead = 3,
}
