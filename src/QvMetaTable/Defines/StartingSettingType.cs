namespace QvMetaTable.Defines;

/// <summary>What a new account finds in its bags.</summary>
public enum StartingSettingType
{
    Hero = 0,
    Item = 1,
    Currency = 2,
    AP = 3,
}
